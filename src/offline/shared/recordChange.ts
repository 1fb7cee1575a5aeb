import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { watchSession } from "#/data/session";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { i18n } from "#/i18n/i18n";
import { mergeChange, type PendingChange } from "#/offline/pending/mergeChange";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { keepCopy } from "#/offline/shared/keepCopy";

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
  const isSaved = await mergeAndSavePendingWorkOrder(
    organizationId,
    workOrderId,
    (record) => mergeChange(record, getChange(record)),
    { onlyIfSaved: true },
  );
  if (isSaved) void keepCopy(organizationId, workOrderId);
  else if (isSignedIn()) showErrorAlert(i18n.t("offline-syncing::couldNotSave"));
  return isSaved;
}
