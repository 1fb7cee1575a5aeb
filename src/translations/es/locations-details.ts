/**
 * Spanish button labels for opening a location in Apple Maps, Google Maps or an unnamed maps app.
 */
export const locationsDetails = {
  openAppleMaps: "Abrir en Apple Maps",
  openGoogleMaps: "Abrir en Google Maps",
  openMaps: "Abrir en Mapas",
} as const;
