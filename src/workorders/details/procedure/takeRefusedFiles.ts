/*
 * Moves refused files out of a work order's pending record and into the per-row file lists of
 * `values`, where they get the status of cancelled uploads. Row by row, the files are copied
 * first, the store is flushed next, and only then are their removals recorded, so a row that stops
 * before that last step still has them in the record. One alert at the end covers the rows that
 * got through, followed by a sync.
 */
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { IFormRowAttachmentOperation } from "#/data/schema.generated";
import { isOffline } from "#/data/store/offlineSettings";
import { persistor, store } from "#/data/store/store";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { keepMessageFiles } from "#/offline/shared/keepMessageFiles";
import { getRefusedFiles, recordRowFiles, toLocalFile } from "#/offline/shared/offlineRowFiles";
import { syncQuietly } from "#/offline/shared/syncQuietly";
import { type DelayedValues, whileNoneIsRecorded } from "#/workorders/details/procedure/DelayedValues";
import { describeFailure } from "#/workorders/details/procedure/rowChanges";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/**
 * For files that were picked offline and are refused, once the person is back online: from here on they have failed in
 * their fields, as any that are picked online.
 */
export const takeRefusedFiles = (values: DelayedValues, rows: readonly IWorkOrderFormRowFragment[]) =>
  whileNoneIsRecorded(async () => {
    const { organizationId, workOrderId, files } = values;
    const record = store.getState().offlineData.pendingData[organizationId]?.[workOrderId];
    const failures: string[] = [];
    for (const row of rows) {
      const refused = getRefusedFiles(record?.procedureData?.[row.id]);
      // Asked again for each row, because the awaits below leave time for the device to go offline
      // or for `values` to be gone.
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
        // Entries that share a `localId` with a copy are replaced, not doubled: a and b plus a new
        // copy of b gives a and b.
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
      await recordRowFiles(values, row, removals);
      // One message per row, with the first refusal as its reason: a row with three refused files
      // still adds one.
      failures.push(describeFailure(row, refused[0]?.refusal));
    }
    if (failures.length === 0) return;
    showErrorAlert(failures);
    void syncQuietly(organizationId, workOrderId);
  });
