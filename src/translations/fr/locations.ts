/**
 * Gives the French labels for creating and choosing a location; "nouvel" fits a masculine
 * {{location}} that starts with a vowel sound.
 */
export const locations = {
  createNewLocation: "Créer un nouvel {{location}}",
  selectLocation: "Choisir un {{location}}",
} as const;
