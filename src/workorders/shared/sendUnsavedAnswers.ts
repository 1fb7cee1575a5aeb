import { getGraphQLClient } from "#/data/graphql/client";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { store } from "#/data/store/store";
import { type ClientAttachment, waitsForPerson } from "#/data/upload/ClientAttachment";
import { syncQuietly } from "#/offline/shared/syncQuietly";
import { toAdditions, toRemovals } from "#/procedures/shared/attachmentOperations";
import { getUploadProgress, startUpload } from "#/ui/attachments/uploading/uploads";
import { changeRecord, endUpload } from "#/ui/attachments/uploading/useFileUpload";
import {
  type DelayedValues,
  getAllDelayedValues,
  whileNoneIsRecorded,
} from "#/workorders/details/procedure/DelayedValues";
import { recordRow } from "#/workorders/details/procedure/recordUnsavedAnswers";
import { getFailedItems } from "#/workorders/details/procedure/rowChanges";
import { getRowSaving } from "#/workorders/details/procedure/rowSaving";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";
import { nameRows } from "#/workorders/shared/nameRows";

/**
 * Sends the answers and files that got no answer, perhaps because the app ended. What fails again waits in its field.
 * Those of other organizations go as if they had been given offline. Uploads that are under way go on. Never fails.
 */
export async function sendUnsavedAnswers(of = getAllDelayedValues()): Promise<void> {
  const organizationId = getCurrentOrganizationId();
  const all = of.filter(({ unsavedRows }) => unsavedRows.size > 0);
  await Promise.allSettled(
    all.map((values) =>
      values.organizationId === organizationId
        ? send(values)
        : sendRecorded(
            values,
            [...values.unsavedRows].filter((rowId) => !values.files.get(rowId).some(isUploading)),
          ),
    ),
  );
}

const isUploading = ({ localId }: ClientAttachment): boolean => getUploadProgress(localId) !== undefined;

async function sendRecorded(
  values: DelayedValues,
  rowIds: readonly number[],
  closed?: readonly IWorkOrderFormRowFragment[],
) {
  for (const rowId of rowIds) await whileNoneIsRecorded(() => recordRow(values, rowId, closed));
  if (rowIds.length > 0 && values.isStillHere()) await syncQuietly(values.organizationId, values.workOrderId);
}

async function send(values: DelayedValues): Promise<void> {
  const client = await getGraphQLClient();
  const { data } = await client.query({
    query: WorkOrderDetailsDocument,
    variables: { id: values.workOrderId },
    fetchPolicy: "network-only",
  });
  // Somebody has deleted the work order, and may bring it back.
  if (!data?.workOrder) return;
  const { form, canFillProcedure } = data.workOrder;
  const rows = nameRows(form?.rows);
  values.forgetArrived(rows);
  // Once it is completed, it only takes what comes as if it had been given offline.
  await sendRecorded(values, canFillProcedure ? values.getGone(rows) : [...values.unsavedRows], rows);
  if (!canFillProcedure) return;
  const { save, saveFiles } = getRowSaving({ client, delayedValues: values });
  const { pendingData } = store.getState().offlineData;
  const recorded = pendingData[values.organizationId]?.[values.workOrderId]?.procedureData;

  await Promise.all(
    rows.flatMap((row) => {
      // An older answer that is still recorded would go over this one. What was refused waits for the person.
      const older = recorded?.[row.id];
      if (older && !older.refusal) return [];

      const files = values.files.get(row.id);
      for (const file of files) {
        const { localId, localFile } = file;
        if (!localFile || waitsForPerson(file) || isUploading(file)) continue;
        const change = (update: (file: ClientAttachment) => ClientAttachment) =>
          values.files.set(row.id, changeRecord(localId, update)([...values.files.get(row.id)]));
        void startUpload(localId, localFile, (result, error) => {
          change((ended) => endUpload(ended, result, error));
          const uploaded = values.files.get(row.id).filter((other) => other.localId === localId);
          if (result) void saveFiles(row, toAdditions(uploaded));
        });
        change((begun) => ({ ...begun, status: "UPLOADING" }));
      }

      const { state, change, unsent, typed } = values.get(row.id) ?? {};
      if (state !== "ERRORED" || typed || unsent?.refusal) return [];
      const operations = [...toRemovals(values.removedFiles.get(row.id)), ...toAdditions(files)];
      // These take the row's texts along.
      if (operations.length > 0) return saveFiles(row, operations);
      return change ? [...getFailedItems(change, unsent), change].map((each) => save(row, each)) : [];
    }),
  );
}
