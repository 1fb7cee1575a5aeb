/**
 * Gives the French labels for opening a location in a maps application, two naming a provider and
 * one generic.
 */
export const locationsDetails = {
  openAppleMaps: "Ouvrir avec Apple Maps",
  openGoogleMaps: "Ouvrir avec Google Maps",
  openMaps: "Ouvrir avec Maps",
} as const;
