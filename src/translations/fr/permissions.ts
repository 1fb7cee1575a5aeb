/**
 * Holds the French title and refusal message for the storage permission on Android.
 */
export const permissions = {
  storagePermissionAndroid: "Permission de stockage",
  storagePermissionDeniedAndroid: "Permission de stockage refusée",
} as const;
