import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { IFormRowAttachmentOperation } from "#/data/schema.generated";
import { isOffline } from "#/data/store/offlineSettings";
import { persistor, store } from "#/data/store/store";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { keepMessageFiles } from "#/offline/shared/keepMessageFiles";
import { getRefusedFiles, keepRowFile, recordRowFiles, toLocalFile } from "#/offline/shared/offlineRowFiles";
import { recordChange } from "#/offline/shared/recordChange";
import { hasAnswer } from "#/offline/shared/rowAnswers";
import { syncQuietly } from "#/offline/shared/syncQuietly";
import { toAdditions, toRemovals } from "#/procedures/shared/attachmentOperations";
import { stopUpload } from "#/ui/attachments/uploading/uploads";
import {
  type DelayedValues,
  getAllDelayedValues,
  whileNoneIsRecorded,
} from "#/workorders/details/procedure/DelayedValues";
import { describeFailure } from "#/workorders/details/procedure/rowChanges";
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
 * The way back, for files that were picked offline and are refused: from here on they have failed in their fields, as any
 * that are picked online.
 */
export const takeRefusedFiles = (values: DelayedValues, rows: readonly IWorkOrderFormRowFragment[]) =>
  whileNoneIsRecorded(async () => {
    const { organizationId, workOrderId, files } = values;
    const record = store.getState().offlineData.pendingData[organizationId]?.[workOrderId];
    const failures: string[] = [];
    for (const row of rows) {
      const refused = getRefusedFiles(record?.procedureData?.[row.id]);
      if (refused.length === 0 || isOffline(store.getState()) || !values.isStillHere()) continue;
      const picked = refused.map(({ attachment }): ClientAttachment => {
        const localFile = toLocalFile(attachment ?? {});
        const localId = attachment?.fileId ?? localFile.uri;
        return { localId, localFile, status: "CANCELLED", attachment: null };
      });
      let isKept = false;
      await keepMessageFiles(picked, (copies) => {
        // A full device has no room for them: they stay where they are.
        isKept = !copies.some((copy) => picked.includes(copy));
        const isOther = ({ localId }: ClientAttachment) => !copies.some((copy) => copy.localId === localId);
        if (isKept) files.set(row.id, [...files.get(row.id).filter(isOther), ...copies]);
      });
      if (!isKept || !(await persistor.flush())) continue;
      const operation = IFormRowAttachmentOperation.Remove;
      const removals = refused.map(({ attachmentId: id }) => ({
        attachmentId: id ?? 0,
        operation,
        attachment: {},
      }));
      await recordRowFiles(values, row.id, removals);
      failures.push(describeFailure(row, refused[0]?.refusal));
    }
    if (failures.length === 0) return;
    showErrorAlert(failures);
    void syncQuietly(organizationId, workOrderId);
  });

/** To be called `whileNoneIsRecorded`. */
export async function recordRow(values: DelayedValues, rowId: number): Promise<void> {
  await recordFiles(values, rowId);
  const { unsent, change } = values.unsaved.find(([id]) => id === rowId)?.[1] ?? {};
  // Otherwise it would be recorded under the next person's name.
  if (!values.isStillHere()) return;
  // Read at its turn: the person may have answered the field offline by then.
  const getChange = () => ({ procedureData: { [rowId]: values.get(rowId)?.unsent ?? {} } });
  const isOver = hasAnswer(unsent)
    ? await recordChange(values.organizationId, values.workOrderId, getChange)
    : !change;
  if (isOver) values.settle(rowId);
}

async function recordFiles(values: DelayedValues, rowId: number): Promise<void> {
  for (const file of values.files.get(rowId)) {
    if (!file.localFile || !values.isStillHere()) continue;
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
  if (operations.length > 0 && values.isStillHere() && (await recordRowFiles(values, rowId, operations)))
    values.forgetFiles(rowId, operations);
}
