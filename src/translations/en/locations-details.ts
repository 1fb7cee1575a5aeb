/**
 * Holds the button labels for opening a location in a maps app.
 */
export const locationsDetails = {
  openAppleMaps: "Open in Apple Maps",
  openGoogleMaps: "Open in Google Maps",
  openMaps: "Open in Maps",
} as const;
