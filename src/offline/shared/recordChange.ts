import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { watchSession } from "#/data/session";
import { IWorkOrderStatus } from "#/data/schema.generated";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { store } from "#/data/store/store";
import { i18n } from "#/i18n/i18n";
import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { mergeChange, type PendingChange } from "#/offline/pending/mergeChange";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { toHeldRow } from "#/offline/shared/heldRow";
import { keepCopy } from "#/offline/shared/keepCopy";
import { getMissing } from "#/offline/shared/rowAnswers";

/** What was put back to how the device's copy shows it is no change: sent, it would replace what others do meanwhile. */
function withoutUndone(
  record: PendingWorkOrder,
  { status, procedureData = {} }: PendingChange,
  copy: Partial<CachedWorkOrder>,
): PendingWorkOrder {
  const rest = { ...record, procedureData: { ...record.procedureData } };
  // Whoever presses "Done" again has done more work, and means it.
  if (status && status !== IWorkOrderStatus.Done && status === copy.status) rest.status = undefined;
  for (const id of Object.keys(procedureData)) {
    const row = rest.procedureData[id];
    const shown = copy.form?.rows?.find((other) => other.id === Number(id));
    if (row && shown && !row.attempt)
      rest.procedureData[id] = { ...row, ...getMissing(row, toHeldRow(shown)) };
  }
  return rest;
}

/**
 * Records what the person has done offline, and resolves to whether it is on the device. If the device has no room, the
 * change isn't made, and the person is told.
 */
export async function recordChange(
  organizationId: number,
  workOrderId: number,
  getChange: (record: PendingWorkOrder) => PendingChange,
): Promise<boolean> {
  const isSignedIn = watchSession();
  const { offlineData, offlineSettings, offlineSyncing } = store.getState();
  // After an attempt that isn't over, the service may have what is taken back.
  const isTried = !!offlineSyncing.syncData[organizationId]?.[workOrderId];
  // Online, it isn't what the person sees.
  const copy = offlineSettings.isOffline && !isTried && offlineData.cachedData[organizationId]?.[workOrderId];
  const isSaved = await mergeAndSavePendingWorkOrder(
    organizationId,
    workOrderId,
    (record) => {
      const change = getChange(record);
      const merged = mergeChange(record, change);
      return copy ? withoutUndone(merged, change, copy) : merged;
    },
    { onlyIfSaved: true },
  );
  if (isSaved) void keepCopy(organizationId, workOrderId);
  else if (isSignedIn()) showErrorAlert(i18n.t("offline-syncing::couldNotSave"));
  return isSaved;
}
