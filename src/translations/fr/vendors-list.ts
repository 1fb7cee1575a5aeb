/**
 * Holds the French texts of the vendor list and its empty states. `emptySearchState` stops after
 * "avec les mots-clés" and has no placeholder, so the words searched for have to be shown after
 * it.
 */
export const vendorsList = {
  createVendor: "Créer un {{vendor, lowercase}}",
  emptySearchState: "Il n’y a aucun {{vendor, lowercase}} avec les mots-clés",
  emptyStateSubtitle:
    "Ajouter des {{vendors, lowercase}} et suivre les {{workOrders, lowercase}} qui leur sont associés.",
  emptyStateTitle: "Il n’y a aucun {{vendor, lowercase}}.",
  newVendor: "Nouveau {{vendor, lowercase}}",
  noVendorsYet: "Il n’y a aucun {{vendor, lowercase}}.",
  startAddingVendors: "Commencez à ajouter des {{vendors, lowercase}}",
} as const;
