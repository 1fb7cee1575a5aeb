import { keepRowFile, recordRowFiles } from "#/offline/shared/offlineRowFiles";
import { recordChange } from "#/offline/shared/recordChange";
import { hasAnswer } from "#/offline/shared/rowAnswers";
import { waitsForPerson } from "#/data/upload/ClientAttachment";
import { toAdditions, toRemovals } from "#/procedures/shared/attachmentOperations";
import { stopUpload } from "#/ui/attachments/uploading/uploads";
import {
  type DelayedValues,
  getAllDelayedValues,
  whileNoneIsRecorded,
} from "#/workorders/details/procedure/DelayedValues";
import { toPendingRow } from "#/workorders/details/procedure/rowChanges";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/**
 * For the way offline: answers and files that failed online, probably the reason for it, wait on the device with all
 * else. So do those that are still on their way, or their failure would undo what the person answers offline.
 */
export const recordUnsavedAnswers = (): Promise<void> =>
  whileNoneIsRecorded(async () => {
    for (const values of getAllDelayedValues())
      for (const rowId of values.unsavedRows) await recordRow(values, rowId);
  });

/**
 * To be called `whileNoneIsRecorded`. The rows are given for a field that is gone from them, or closed: the person can put
 * nothing right there any more.
 */
export async function recordRow(
  values: DelayedValues,
  rowId: number,
  closed?: readonly IWorkOrderFormRowFragment[],
): Promise<void> {
  await recordFiles(values, rowId, !!closed);
  const { unsent: older, typed } = values.get(rowId) ?? {};
  if (closed && typed) {
    const row = closed.find(({ id }) => id === rowId);
    const all = { ...(row && toPendingRow(row, {})), ...older, ...typed };
    // Half a number isn't a reading: over an attempt that knew no version, it goes to the comments.
    values.update(rowId, { unsent: { ...all, attempt: { sent: all, held: "" } }, typed: undefined });
  }
  const { unsent, change } = values.get(rowId) ?? {};
  // Otherwise it would be recorded under the next person's name.
  if (!values.isStillHere()) return;
  // Read at its turn: the person may have answered the field offline by then.
  const getChange = () => ({ procedureData: { [rowId]: values.get(rowId)?.unsent ?? {} } });
  const isOver = hasAnswer(unsent)
    ? await recordChange(values.organizationId, values.workOrderId, getChange)
    : !change;
  if (isOver) values.settle(rowId);
}

async function recordFiles(values: DelayedValues, rowId: number, isClosed: boolean): Promise<void> {
  for (const file of values.files.get(rowId)) {
    if (!file.localFile || (waitsForPerson(file) && !isClosed) || !values.isStillHere()) continue;
    stopUpload(file.localId);
    const attachment = await keepRowFile(values, file.localFile);
    const kept = { ...file, localFile: null, status: "UPLOADED", attachment } as const;
    // The person may have removed it meanwhile.
    if (attachment)
      values.files.set(
        rowId,
        values.files.get(rowId).map((other) => (other.localId === file.localId ? kept : other)),
      );
  }
  const operations = [...toRemovals(values.removedFiles.get(rowId)), ...toAdditions(values.files.get(rowId))];
  if (
    operations.length > 0 &&
    values.isStillHere() &&
    (await recordRowFiles(values, { id: rowId }, operations))
  )
    values.forgetFiles(rowId, operations);
}
