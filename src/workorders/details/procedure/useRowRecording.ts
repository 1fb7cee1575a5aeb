/*
 * Records a row's answers and file operations on the device and reflects the outcome in
 * `delayedValues`. `save` and `saveFiles` both start a recording and hand its promise to `keep`,
 * which turns a false result into an ERRORED entry and, after a success, forgets the change if the
 * row stood as ERRORED. A recording has to report failure by giving false: `keep` catches no
 * rejection.
 */
import { i18n } from "#/i18n/i18n";
import { useOfflineRowFiles } from "#/offline/shared/useOfflineRowFiles";
import { useOfflineUpdatePendingMutation } from "#/offline/shared/useOfflineUpdatePendingMutation";
import type { AttachmentOperation, FillRowChange } from "#/procedures/shared/fillRowProps";
import type { DelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { getTexts, toPendingRow } from "#/workorders/details/procedure/rowChanges";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

type Row = IWorkOrderFormRowFragment;

interface Options {
  organizationId: number;
  workOrderId: number;
  delayedValues: DelayedValues;
}

/** Does in offline mode what `useRowSaving` does online: keeps a row's changes on the device. */
export function useRowRecording({ organizationId, workOrderId, delayedValues }: Options) {
  const updatePending = useOfflineUpdatePendingMutation(organizationId);
  const recordFiles = useOfflineRowFiles(organizationId, workOrderId);

  /** If the device has no room, the row holds on to the change and offers to try again. */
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
    // File operations leave `delayedValues` only once they are recorded; after a failure they stay
    // there. No change is passed along, so `keep` marks the row with an empty one.
    if (await keep(row, recordFiles(row, operations))) delayedValues.forgetFiles(row.id, operations);
  }

  return { save, saveFiles };
}
