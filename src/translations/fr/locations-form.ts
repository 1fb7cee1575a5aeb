/**
 * Holds the French text for the location form. {{locationLower}} is a separate value that the
 * caller must lowercase beforehand, since no formatter is applied here: "emplacement" gives
 * "Nouveau sous-emplacement". locationPlaceholder and namePlaceholder carry the same wording, so
 * keep them in step.
 */
export const locationsForm = {
  assignLocation: "Assigner un {{location}}",
  locationPlaceholder: "Saisir le nom de l’{{location}}",
  nameError: "Vous devez choisir un nom pour votre {{location}}.",
  namePlaceholder: "Saisir le nom de l’{{location}}",
  newLocation: "Nouvel {{location}}",
  newSubLocation: "Nouveau sous-{{locationLower}}",
  subLocationPlaceholder: "Entrer le nom du sous-{{locationLower}}",
} as const;
