import { useEffect, useEffectEvent } from "react";
import type { PendingRowData } from "#/data/store/offlineData";
import { i18n } from "#/i18n/i18n";
import { useOfflineRowFiles } from "#/offline/shared/useOfflineRowFiles";
import { useOfflineUpdatePendingMutation } from "#/offline/shared/useOfflineUpdatePendingMutation";
import type { AttachmentOperation, FillRowChange } from "#/procedures/shared/fillRowProps";
import type { DelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { getTexts, withFailedItems } from "#/workorders/details/procedure/rowChanges";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/details/WorkOrderFormRowFragment.generated";

type Row = IWorkOrderFormRowFragment;

interface Options {
  organizationId: number;
  workOrderId: number;
  rows: readonly Row[];
  delayedValues: DelayedValues;
  /** Offline, and the work order takes answers. */
  isRecording: boolean;
}

const toPendingRow = (
  { type }: Row,
  { value, notes, checklistChange: item }: FillRowChange,
): PendingRowData => ({
  filledAt: new Date().toISOString(),
  cachedType: type,
  notes,
  ...(item ? { checklistOperations: [{ op: item.operation, value: item.checkValue }] } : { value }),
});

/** The counterpart of `useRowSaving` in offline mode: keeps on the device what was done to a row. */
export function useRowRecording({ organizationId, workOrderId, rows, delayedValues, isRecording }: Options) {
  const updatePending = useOfflineUpdatePendingMutation(organizationId);
  const recordFiles = useOfflineRowFiles(organizationId, workOrderId);

  /** Where the device has no room, the row holds on to the change and offers to try again. */
  async function keep({ id }: Row, recording: Promise<boolean>, change: FillRowChange = {}) {
    const isKept = await recording;
    if (!isKept)
      delayedValues.update(id, {
        ...getTexts(change),
        change,
        state: "ERRORED",
        errorText: i18n.t("offline-syncing::couldNotSave"),
      });
    else if (delayedValues.get(id)?.state === "ERRORED") delayedValues.forget(id, change);
    return isKept;
  }

  const save = (row: Row, change: FillRowChange) =>
    keep(row, updatePending(workOrderId, { procedureData: { [row.id]: toPendingRow(row, change) } }), change);

  async function saveFiles(row: Row, operations: AttachmentOperation[]) {
    if (await keep(row, recordFiles(row, operations))) delayedValues.forgetFiles(row.id, operations);
  }

  // The person has gone offline because of these. What the service wouldn't take would hold up all else that waits.
  const recordFailed = useEffectEvent(() => {
    for (const [rowId, shown] of delayedValues.failed) {
      const row = rows.find(({ id }) => id === rowId);
      if (!row || !shown.change) continue;
      const change = { ...getTexts(shown), ...shown.change };
      for (const each of withFailedItems(change, shown.failedItems)) void save(row, each);
    }
  });
  useEffect(() => {
    if (isRecording) recordFailed();
  }, [isRecording]);

  return { save, saveFiles };
}
