import { i18n } from "#/i18n/i18n";
import { makeLayout } from "#/layouts/makeLayout";
import type { ComponentLayout } from "#/platform/navigation/types";

export const getOfflineSettings = (): ComponentLayout =>
  makeLayout("screens.offline.settings", { title: i18n.t("offline-settings::offlineCaching") });

export const getOfflineSyncing = (): ComponentLayout =>
  makeLayout("screens.offline.syncing", { title: i18n.t("offline-settings::syncStatus") });

export const getOfflineSyncingWorkOrder = (workOrderId: number, workOrderNumber: number): ComponentLayout =>
  makeLayout("screens.offline.syncing.workorder", { props: { workOrderId }, title: `#${workOrderNumber}` });
