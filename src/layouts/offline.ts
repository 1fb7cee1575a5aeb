/*
 * Builds the screens for offline use: the settings, the state of syncing and the page of one work
 * order in it.
 */
import { i18n } from "#/i18n/i18n";
import { makeLayout } from "#/layouts/makeLayout";

export const getOfflineSettings = () =>
  makeLayout("screens.offline.settings", { title: i18n.t("offline-settings::offlineCaching") });

export const getOfflineSyncing = () =>
  makeLayout("screens.offline.syncing", { title: i18n.t("offline-settings::syncStatus") });

/**
 * The number is for the title alone, such as "#42"; the screen works with the id, which is a
 * separate value.
 */
export const getOfflineSyncingWorkOrder = (workOrderId: number, workOrderNumber: number) =>
  makeLayout("screens.offline.syncing.workorder", { props: { workOrderId }, title: `#${workOrderNumber}` });
