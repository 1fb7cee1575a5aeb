export const partsForm = {
  addDescription: "Agregar descripción",
  cannotRestock: "No puedes reponer esta {{part, lowercase}}.",
  enterName: "Ingresar Nombre de {{part}}",
  errors: {
    missingName: "Usted necesita nombrar a {{part}}.",
  },
  titles: {
    create: "Crear {{part}}",
  },
} as const;
