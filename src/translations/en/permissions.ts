/**
 * Titles the Android storage permission request and its denied state.
 */
export const permissions = {
  storagePermissionAndroid: "Storage Permission",
  storagePermissionDeniedAndroid: "Storage Permission Denied",
} as const;
