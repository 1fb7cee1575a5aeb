/**
 * Gives the vendor list its buttons and empty states. `emptySearchState` stops at "containing", so
 * the search term must be displayed after it.
 */
export const vendorsList = {
  createVendor: "Create {{vendor}}",
  emptySearchState: "There are no {{vendors}} containing",
  emptyStateSubtitle: "Start adding {{vendors}} and track {{workOrders}} related to them.",
  emptyStateTitle: "There aren’t any {{vendors}} yet.",
  newVendor: "New {{vendor}}",
  noVendorsYet: "There aren’t any {{vendors}} yet.",
  startAddingVendors: "Start adding {{vendors}}",
} as const;
