/**
 * Spanish prompts for creating or selecting a location, both worded for a feminine singular
 * {{location}}.
 */
export const locations = {
  createNewLocation: "Crea una nueva {{location}}",
  selectLocation: "Selecciona una {{location}}",
} as const;
