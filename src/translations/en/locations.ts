/**
 * Holds two general location texts, with the noun passed in.
 */
export const locations = {
  createNewLocation: "Create a new {{location}}",
  selectLocation: "Select a {{location}}",
} as const;
