import { screen, type Screens } from "#/app/screens/kinds";

export const offline = {
  "screens.offline.settings": screen(
    async () => (await import("#/offline/settings/OfflineSettingsContainer")).OfflineSettingsContainer,
  ),
  "screens.offline.syncing": screen(
    async () => (await import("#/offline/progress/OfflineSyncingContainer")).OfflineSyncingContainer,
  ),
  "screens.offline.syncing.workorder": screen(
    async () =>
      (await import("#/offline/progress/OfflineWorkOrderSyncStatusScreen")).OfflineWorkOrderSyncStatusScreen,
  ),
} satisfies Partial<Screens>;
