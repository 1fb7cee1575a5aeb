/**
 * Supplies the French text for choosing, searching and creating part types. The plural of partType
 * changes only "Type" to "Types" and keeps the singular {{part, lowercase}} token, so a count of 3
 * with the label "Pièce" gives "Types de pièce" and the caller passes the same label for both
 * forms.
 */
export const partsTypes = {
  askAdmin: "Demandez à votre administrateur de créer quelques types de {{part}}",
  createType: "Créer un type",
  noPartTypesYet: "Il n’y a aucun type de {{part}}.",
  partType: "Type de {{part, lowercase}}",
  partType_plural: "Types de {{part, lowercase}}",
  placeholder: "Saisir le type de la {{part, lowercase}}",
  startAddingTypes: "Commencez à ajouter des types à vos {{part}}",
  typesContainingQuery: "Types avec les mots-clés {{query}}",
} as const;
