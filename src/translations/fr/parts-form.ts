/**
 * Holds the French labels and validation messages for the form that creates a part, with "la",
 * "cette" and "une" written around {{part}}, so the label supplied must be a feminine noun such as
 * "pièce".
 */
export const partsForm = {
  addDescription: "Ajoutez une description",
  cannotRestock: "Vous ne pouvez pas remplir cette {{part, lowercase}}.",
  enterName: "Saisissez le nom de la {{part}}",
  errors: {
    missingName: "Vous devez fournir un nom pour votre {{part}}.",
    wholeNumber: "Saisissez un nombre entier.",
  },
  titles: {
    create: "Créer une {{part}}",
  },
} as const;
