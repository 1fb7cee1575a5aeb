/**
 * Holds the French text for the location list and its empty states. The nouns pass through the
 * lowercase format because they stand in mid-sentence: "Emplacements" gives "Tous les
 * emplacements". emptyListSearch breaks off after "mots-clés" without a query placeholder, so the
 * searched text has to be displayed after it. emptyListSubtext also needs {{workOrders}}.
 */
export const locationsList = {
  allLocations: "Tous les {{locations, lowercase}}",
  createLocation: "Créer un {{location, lowercase}}",
  emptyListSearch: "Il n’y a aucun {{location, lowercase}} avec les mots-clés",
  emptyListSubtext:
    "Ajoutez les {{locations, lowercase}} qui relèvent de votre responsabilité. Vous pourrez ensuite suivre leurs {{workOrders, lowercase}}!",
  emptyListTitle: "Il n’y a présentement aucun {{location, lowercase}}.",
  newLocations: "Nouveaux {{locations, lowercase}}",
  noLocationsYet: "Il n’y a aucun {{location, lowercase}}.",
  startAddingLocations: "Commencez à ajouter des {{locations, lowercase}}",
} as const;
