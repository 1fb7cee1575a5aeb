/**
 * Spanish title and denial notice for the Android storage permission.
 */
export const permissions = {
  storagePermissionAndroid: "Permiso de almacenamiento",
  storagePermissionDeniedAndroid: "Permiso de almacenamiento denegado",
} as const;
