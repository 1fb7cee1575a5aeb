import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { IFormRowAttachmentOperation, type IFormRowAttachmentOperationInput } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData, PendingWorkOrder } from "#/data/store/offlineData";
import { updateSyncingAttachment, type UploadState } from "#/data/store/offlineSyncing";
import { type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import type { LocalFile } from "#/data/upload/LocalFile";
import { getUploader } from "#/data/upload/uploader";
import type { UploadResult } from "#/data/upload/UploadResult";
import { getCommentThreadId, getPendingComments } from "#/offline/pending/pendingComments";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { withDeadline } from "#/offline/withDeadline";
import { FillWorkOrderFormValueDocument } from "#/workorders/shared/details/FillWorkOrderFormValue.generated";

const { Add, Remove } = IFormRowAttachmentOperation;

/**
 * Sends the files of procedure rows and comments, and tells whether all have arrived. Each one that has is noted at
 * once, so that another attempt leaves it out.
 */
export async function uploadPendingAttachments(
  job: SyncJob,
  { procedureData = {} }: PendingWorkOrder,
  comments: readonly PendingMessage[],
): Promise<boolean> {
  const tasks = [
    ...Object.entries(procedureData).flatMap(([rowId, row]) => getRowTasks(job, Number(rowId), row)),
    ...comments.flatMap(({ localId, clientAttachment }) =>
      clientAttachment && !clientAttachment.attachment
        ? [() => uploadCommentFile(job, localId, clientAttachment.localId, clientAttachment.localFile)]
        : [],
    ),
  ];
  if (tasks.length === 0) return true;
  job.setState({ step: "UPLOADING_ATTACHMENTS", error: undefined });
  // All must have ended before another attempt may begin.
  const outcomes = await Promise.allSettled(tasks.map((task) => task()));
  const failure = outcomes.find((outcome) => outcome.status === "rejected");
  if (failure) logErrorAndGetMessage(failure.reason, { from: "Offline::uploadAttachments", ...job.ids });
  return !failure;
}

function getRowTasks(job: SyncJob, rowId: number, row: PendingRowData) {
  const { valueAttachmentsOperations: operations = [], valueAttachmentsAddUriSucess: arrived = {} } = row;
  const removedIds = operations
    .filter(({ operation }) => operation === Remove)
    .map((op) => op.attachmentId ?? 0);
  const additions = operations.filter(
    ({ operation, attachmentId, attachment }) =>
      operation === Add &&
      !(attachmentId && removedIds.includes(attachmentId)) &&
      !arrived[attachment?.originalUrl ?? ""],
  );
  return [
    // A refusal is no failure here: an earlier attempt may have removed it.
    ...removedIds
      .filter((attachmentId) => attachmentId > 0)
      .map((attachmentId) => () => fillRow(job, rowId, { attachmentId, operation: Remove })),
    ...additions.map((addition) => () => addRowFile(job, rowId, addition)),
  ];
}

async function fillRow(job: SyncJob, rowId: number, operation: IFormRowAttachmentOperationInput) {
  const client = await job.getClient();
  const variables = { rowId, input: { attachmentOperations: [operation] } };
  const { data } = await withDeadline(client.mutate({ mutation: FillWorkOrderFormValueDocument, variables }));
  return data?.fillWorkOrderFormRow;
}

async function addRowFile(
  job: SyncJob,
  rowId: number,
  { attachmentId, attachment }: PendingAttachmentOperation,
) {
  const { originalUrl: uri, fileName, mimeType, width, height } = attachment ?? {};
  if (!uri) return;
  const file = { uri, name: fileName ?? "", type: mimeType ?? "FILE", width, height };
  await upload(job, String(attachmentId ?? uri), file, async (result) => {
    const answer = await fillRow(job, rowId, {
      attachment: formatAttachmentForMutation(result),
      ...(!!attachmentId && attachmentId > 0 && { attachmentId }),
      operation: Add,
    });
    // The device's file is deleted after a success, and may be the only one.
    if (!answer?.success) throw new Error(answer?.errors?.[0]?.error || "The file was refused.");
    await job.updateRecord(({ procedureData, ...record }) => {
      const row = procedureData?.[rowId];
      const valueAttachmentsAddUriSucess = { ...row?.valueAttachmentsAddUriSucess, [uri]: true as const };
      return {
        ...record,
        procedureData: { ...procedureData, [rowId]: { ...row, valueAttachmentsAddUriSucess } },
      };
    });
  });
}

async function uploadCommentFile(job: SyncJob, commentId: string, uploadId: string, file: LocalFile | null) {
  if (!file) throw new Error("The file of a comment is lost.");
  const { organizationId, workOrderId } = job.ids;
  await upload(job, uploadId, file, async (attachment) => {
    // One that the person has removed meanwhile must not come back.
    const comment = getPendingComments(organizationId, workOrderId).find(
      ({ localId }) => localId === commentId,
    );
    if (!comment?.clientAttachment) return;
    const clientAttachment = { ...comment.clientAttachment, status: "UPLOADED" as const, attachment };
    const parentId = getCommentThreadId(workOrderId);
    job.dispatch(
      upsertPendingMessage({ organizationId, parentId, message: { ...comment, clientAttachment } }),
    );
  });
}

/** Uploads the file and hands it to `deliver`; the store shows how both go. */
async function upload(
  job: SyncJob,
  attachmentId: string,
  file: LocalFile,
  deliver: (result: UploadResult) => Promise<void>,
): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function show(attachment: UploadState | null) {
    clearTimeout(timer);
    job.dispatch(updateSyncingAttachment({ ...job.ids, attachmentId, attachment }));
  }
  try {
    const { response } = await getUploader()(file, (progress) => {
      // A burst of reports is one change of the store.
      clearTimeout(timer);
      timer = setTimeout(() => show({ status: "UPLOADING", progress }), 0);
    });
    await deliver(await response);
    show(null);
  } catch (error) {
    show({ status: "ERRORED" });
    throw error;
  }
}
