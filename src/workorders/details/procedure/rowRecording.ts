import { i18n } from "#/i18n/i18n";
import { recordRowFiles } from "#/offline/shared/offlineRowFiles";
import { recordChange } from "#/offline/shared/recordChange";
import { mergeRow } from "#/offline/shared/rowAnswers";
import type { AttachmentOperation, FillRowChange } from "#/procedures/shared/fillRowProps";
import { type DelayedValues, getTypedBeside } from "#/workorders/details/procedure/DelayedValues";
import { getTexts, toPendingRow } from "#/workorders/details/procedure/rowChanges";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

type Row = IWorkOrderFormRowFragment;

/** Does in offline mode what `getRowSaving` does online: keeps a row's changes on the device. */
export function getRowRecording(delayedValues: DelayedValues) {
  const { organizationId, workOrderId, isStillHere } = delayedValues;

  /** If the device has no room, the row holds on to the change and offers to try again. */
  const fail = (rowId: number, held = {}) =>
    delayedValues.update(rowId, {
      ...held,
      state: "ERRORED",
      errorText: i18n.t("offline-syncing::couldNotSave"),
    });

  async function save(row: Row, change: FillRowChange) {
    const shown = delayedValues.get(row.id);
    // What online had failed or was still on its way is older, and may not be recorded yet.
    const unsent = mergeRow(shown?.unsent, toPendingRow(row, change));
    const procedureData = { [row.id]: unsent };
    // The app may end before it is recorded.
    const seen = shown?.seen && [...shown.seen, getTexts(change)];
    const held = { ...getTexts(change), change, unsent, seen };
    delayedValues.update(row.id, {
      ...held,
      typed: getTypedBeside(change, shown),
      // What was wrong with the last answer isn't said of this one.
      state: undefined,
      errorText: undefined,
    });
    const isKept = await recordChange(organizationId, workOrderId, () => ({ procedureData }));
    // A later one holds this one too, and is still being recorded.
    if (delayedValues.get(row.id)?.change !== change) return;
    if (isKept) delayedValues.settle(row.id);
    else fail(row.id, held);
  }

  async function saveFiles(row: Row, operations: AttachmentOperation[]) {
    const { id } = row;
    if (!isStillHere() || !(await recordRowFiles(delayedValues, row, operations))) return fail(id);
    delayedValues.forgetFiles(id, operations);
    if (delayedValues.get(id)?.state === "ERRORED") delayedValues.forget(id, {});
  }

  return { save, saveFiles };
}
