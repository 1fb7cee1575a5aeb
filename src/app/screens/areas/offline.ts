/*
 * Ties the offline settings and sync progress screens to their imports; `loadOfflineScreens`
 * fetches the first two while there is still a connection.
 */
import { screen, type Screens } from "#/app/screens/kinds";

export const offline = {
  "screens.offline.settings": screen(() => import("#/offline/settings/OfflineSettingsContainer")),
  "screens.offline.syncing": screen(() => import("#/offline/progress/OfflineSyncingContainer")),
  "screens.offline.syncing.workorder": screen(
    () => import("#/offline/progress/OfflineWorkOrderSyncStatusScreen"),
  ),
} satisfies Partial<Screens>;
