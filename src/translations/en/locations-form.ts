/**
 * Holds the English texts of the location form. `locationPlaceholder` and `namePlaceholder` read
 * the same, so a new wording needs both changed.
 */
export const locationsForm = {
  assignLocation: "Assign {{location}}",
  locationPlaceholder: "Enter {{location}} Name",
  nameError: "You need to provide a name for your {{location}}.",
  namePlaceholder: "Enter {{location}} Name",
  newLocation: "New {{location}}",
  newSubLocation: "New Sub {{location}}",
  subLocationPlaceholder: "Enter Sub {{location}} Name",
} as const;
