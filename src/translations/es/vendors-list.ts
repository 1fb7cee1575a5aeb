/**
 * Holds the Spanish text for the vendor list, including its empty states. emptySearchState stops
 * after "que contengan" and has no query placeholder, so the searched text has to be shown after
 * it. The subtitle also needs {{workOrders}}, a feminine plural noun to agree with "las" and
 * "relacionadas".
 */
export const vendorsList = {
  createVendor: "Crear {{vendor}}",
  emptySearchState: "No hay {{vendors}} que contengan",
  emptyStateSubtitle:
    "Empieza a añadir {{vendors}} y haz un seguimiento de las {{workOrders}} relacionadas con ellos.",
  emptyStateTitle: "Todavía no hay ningún {{vendors}}.",
  newVendor: "Nuevo {{vendor}}",
  noVendorsYet: "Todavía no hay ningún {{vendors}}.",
  startAddingVendors: "Empezar a añadir {{vendors}}",
} as const;
