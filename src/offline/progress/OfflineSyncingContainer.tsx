import { refetchShown } from "#/data/graphql/refetchShown";
import { usePendingMessagesState } from "#/data/store/pendingMessages";
import { useZLNetworkState } from "#/data/useZLNetworkState";
import { useTexts } from "#/i18n/entityLabels";
import {
  getCommentedWorkOrderIds,
  getCommentThreadId,
  resendComments,
} from "#/offline/pending/pendingComments";
import { dropPendingWorkOrder, NOT_FOUND, syncPendingWorkOrder } from "#/offline/sync/syncPendingWorkOrder";
import { syncPendingWorkOrders } from "#/offline/sync/syncPendingWorkOrders";
import { OfflineSyncingView } from "#/offline/progress/OfflineSyncingView";
import type { WorkOrderToSync } from "#/offline/progress/PendingWorkOrderSyncRow";
import { getFailedIds, hasFailed, useOfflineSyncingState } from "#/offline/progress/useOfflineSyncingState";
import { useOfflineWorkOrderList } from "#/offline/useOfflineWorkOrderList";
import { showAlert } from "#/platform/controls/showAlert";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";

/** What was done offline and hasn't arrived yet; each work order can be sent again or dropped. */
export function OfflineSyncingContainer() {
  const { t, labels } = useTexts();
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const { isInternetReachable, isNetworkStable } = useZLNetworkState();
  const { settings, setIsOffline } = useOfflineSettingsState();
  const { syncingMeta, syncingData, attachmentData } = useOfflineSyncingState(organizationId);
  const { data, pendingData, loading } = useOfflineWorkOrderList(organizationId);
  const { pendingMessages } = usePendingMessagesState(organizationId);

  const failedIds = getFailedIds(syncingData);
  const waitingIds = new Set([
    ...Object.keys(pendingData ?? {}).map(Number),
    ...getCommentedWorkOrderIds(pendingMessages),
  ]);
  // Of the others, the device may merely have no copy: what was done there can still arrive.
  const lostIds = failedIds.filter((id) => !waitingIds.has(id) || syncingData?.[id]?.error === NOT_FOUND);
  const entries = data
    .filter(({ id }) => waitingIds.has(id))
    .map((workOrder): WorkOrderToSync => ({
      workOrder,
      record: pendingData?.[workOrder.id] ?? {},
      commentCount: pendingMessages?.[getCommentThreadId(workOrder.id)]?.length ?? 0,
      uploadCount: Object.keys(attachmentData?.[workOrder.id] ?? {}).length,
      syncState: syncingData?.[workOrder.id],
    }));

  function syncAll(): void {
    waitingIds.forEach((id) => resendComments(organizationId, id));
    void syncPendingWorkOrders(organizationId);
  }

  const drop = (id: number) => void dropPendingWorkOrder(organizationId, id);

  function ask({ workOrder: { id, seqId }, syncState }: WorkOrderToSync) {
    const title = t("offline-syncing::sync");
    const words = { ...labels, seqId: seqId ?? "" };
    async function retry(): Promise<void> {
      resendComments(organizationId, id);
      if (await syncPendingWorkOrder(organizationId, id)) await refetchShown();
    }
    if (syncState && !hasFailed(syncState)) {
      showAlert(title, t("offline-syncing::workOrderSyncPrompt", words), [
        { text: t("actions.yes"), onPress: retry },
        { text: t("actions.no"), style: "cancel" },
      ]);
      return;
    }
    // One that was never tried hasn't failed, and may be dropped all the same.
    const question = syncState
      ? "offline-syncing::workOrderSyncErrorPromp"
      : "offline-syncing::workOrderSyncPrompt";
    showAlert(title, t(question, words), [
      { text: t(syncState ? "actions.retry" : "actions.yes"), onPress: retry },
      { text: t("offline-syncing::dropTheChanges"), style: "destructive", onPress: () => drop(id) },
      { text: t("actions.cancel"), style: "cancel" },
    ]);
  }

  return (
    <OfflineSyncingView
      entries={entries}
      waitingCount={waitingIds.size}
      loading={loading}
      errorCount={failedIds.length}
      lostCount={lostIds.length}
      successCount={syncingMeta?.successCount ?? 0}
      isSyncing={!!syncingMeta?.isSyncing}
      isOffline={settings.isOffline}
      canSync={!!isInternetReachable && isNetworkStable && waitingIds.size > 0}
      onPressEntry={settings.isOffline ? undefined : ask}
      onDropLost={() => lostIds.forEach(drop)}
      onSyncAll={syncAll}
      onGoOnline={() => setIsOffline(false)}
    />
  );
}
