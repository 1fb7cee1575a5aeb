/**
 * Spanish labels, placeholders and the missing-name error for creating or assigning a location.
 * The articles and "Nueva" are fixed in the feminine, so {{location}} has to be a feminine
 * singular noun: "ubicación" gives "Nueva ubicación" and "Nueva Sub ubicación".
 */
export const locationsForm = {
  assignLocation: "Asignar {{location}}",
  locationPlaceholder: "Ingresar nombre de la {{location}}",
  nameError: "Debes ingresar un nombre para tu {{location}}.",
  namePlaceholder: "Ingresar nombre de la {{location}}",
  newLocation: "Nueva {{location}}",
  newSubLocation: "Nueva Sub {{location}}",
  subLocationPlaceholder: "Ingresar nombre de la Sub {{location}}",
} as const;
