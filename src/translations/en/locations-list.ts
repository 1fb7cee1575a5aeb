/**
 * Holds the English texts of the location list. `emptyListSearch` stops after "containing", so the
 * search term has to follow it. `emptyListTitle` and `noLocationsYet` carry the same sentence.
 */
export const locationsList = {
  allLocations: "All {{locations}}",
  createLocation: "Create {{location}}",
  emptyListSearch: "There are no {{locations}} containing",
  emptyListSubtext:
    "Start adding the {{locations}} you are in charge of. You’ll then be able to track their {{workOrders}}!",
  emptyListTitle: "There aren’t any {{locations}} yet.",
  newLocations: "New {{locations}}",
  noLocationsYet: "There aren’t any {{locations}} yet.",
  startAddingLocations: "Start adding {{locations}}",
} as const;
