/**
 * Spanish text for the part form and its validation errors; {{part, lowercase}} passes the noun
 * through a formatter named lowercase because it falls mid-sentence, so that formatter must be
 * registered with the translation library.
 */
export const partsForm = {
  addDescription: "Agregar descripción",
  cannotRestock: "No puedes reponer esta {{part, lowercase}}.",
  enterName: "Ingresar Nombre de {{part}}",
  errors: {
    missingName: "Usted necesita nombrar a {{part}}.",
    wholeNumber: "Introduce un número entero.",
  },
  titles: {
    create: "Crear {{part}}",
  },
} as const;
