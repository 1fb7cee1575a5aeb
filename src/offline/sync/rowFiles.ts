import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { IFormRowAttachmentOperation, type IFormRowAttachmentOperationInput } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData } from "#/data/store/offlineData";
import { type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { persistor } from "#/data/store/store";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import type { UploadResult } from "#/data/upload/UploadResult";
import { getCommentThreadId } from "#/offline/pending/pendingComments";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { uploadFile } from "#/offline/sync/uploadFile";
import { FillWorkOrderFormValueDocument } from "#/workorders/shared/details/FillWorkOrderFormValue.generated";
import { WorkOrderDetailsDocument } from "#/workorders/shared/details/WorkOrderDetails.generated";

const { Add, Remove } = IFormRowAttachmentOperation;

type SentFile = NonNullable<PendingRowData["sentFiles"]>[string];

/** What is left to do about the files of a procedure's row. Each task fails unless the service has taken it. */
export function getRowTasks(job: SyncJob, rowId: number, row: PendingRowData): (() => Promise<void>)[] {
  const {
    valueAttachmentsOperations: operations = [],
    valueAttachmentsAddUriSucess: arrived,
    sentFiles,
  } = row;
  const removedIds = operations.flatMap(({ operation, attachmentId }) =>
    operation === Remove && attachmentId ? [attachmentId] : [],
  );
  const removals = removedIds.filter((id) => id > 0).map((id) => () => removeFile(job, rowId, id));
  const additions = operations.flatMap((addition) => {
    const uri = addition.attachment?.originalUrl;
    if (addition.operation !== Add || !uri) return [];
    const sent = sentFiles?.[uri];
    if (removedIds.includes(addition.attachmentId ?? 0))
      return sent ? [() => takeBack(job, rowId, sent)] : [];
    return arrived?.[uri] ? [] : [() => addFile(job, rowId, uri, addition, sent)];
  });
  return [...removals, ...additions];
}

/** Gives the reason if the service refuses, and the files that the row has now. */
async function fillRow(job: SyncJob, rowId: number, operation: IFormRowAttachmentOperationInput) {
  const input = { attachmentOperations: [operation] };
  const answer = (await job.mutate(FillWorkOrderFormValueDocument, { rowId, input })).data
    ?.fillWorkOrderFormRow;
  const refusal = answer?.success
    ? null
    : new Error(answer?.errors?.[0]?.error || "The change of a file was refused.");
  return { refusal, files: answer?.row?.valueAttachments ?? [] };
}

async function fetchRow(job: SyncJob, rowId: number) {
  const { workOrder } = await job.query(WorkOrderDetailsDocument, { id: job.ids.workOrderId });
  const row = workOrder?.form?.rows.find(({ id }) => id === rowId);
  // A colleague may have completed the work order, or changed its procedure.
  const takesNoMore = !!workOrder && (!row || workOrder.canFillProcedure === false);
  return { files: row?.valueAttachments ?? [], takesNoMore };
}

/** The service gives a file an id of its own, but its address still names the upload. */
const findArrived = (files: readonly IAttachmentFragment[], { fileId, originalUrl }: SentFile) =>
  files.find(
    (file) => file.originalUrl === originalUrl || (!!fileId && !!file.originalUrl?.includes(fileId)),
  );

async function removeFile(job: SyncJob, rowId: number, attachmentId: number): Promise<void> {
  const { refusal } = await fillRow(job, rowId, { attachmentId, operation: Remove });
  if (!refusal) return;
  const { files, takesNoMore } = await fetchRow(job, rowId);
  // An earlier attempt, or a colleague, may have removed the file already. If the row takes no more changes, the file
  // stays: that must not hold up the other changes.
  if (!takesNoMore && files.some(({ id }) => id === attachmentId)) throw refusal;
}

/** A file that the person has removed after an attempt to send it. */
async function takeBack(job: SyncJob, rowId: number, sent: SentFile): Promise<void> {
  const file = findArrived((await fetchRow(job, rowId)).files, sent);
  if (file) await removeFile(job, rowId, file.id);
}

async function addFile(
  job: SyncJob,
  rowId: number,
  uri: string,
  { attachmentId, attachment }: PendingAttachmentOperation,
  sent: SentFile | undefined,
): Promise<void> {
  const note = (upload: SentFile, hasArrived: boolean) =>
    job.updateRecord((record) => {
      const row = { ...record.procedureData?.[rowId] };
      row.sentFiles = { ...row.sentFiles, [uri]: upload };
      if (hasArrived) row.valueAttachmentsAddUriSucess = { ...row.valueAttachmentsAddUriSucess, [uri]: true };
      return { ...record, procedureData: { ...record.procedureData, [rowId]: row } };
    });

  const arrived = sent && findArrived((await fetchRow(job, rowId)).files, sent);
  if (arrived) return note({ ...sent, id: arrived.id }, true);
  const { fileName, mimeType, width, height } = attachment ?? {};
  const file = { uri, name: fileName ?? "", type: mimeType ?? "FILE", width, height };
  await uploadFile(job, String(attachmentId ?? uri), file, async (result) => {
    const upload = { fileId: result.fileId, originalUrl: result.originalUrl };
    // Before the request leaves: its answer may be lost.
    await note(upload, false);
    const { refusal, files } = await fillRow(job, rowId, {
      attachment: formatAttachmentForMutation(result),
      ...(!!attachmentId && attachmentId > 0 && { attachmentId }),
      operation: Add,
    });
    // A refusal must not pass for a success: the device would then delete its file, which may be the only one.
    if (refusal && !(await fetchRow(job, rowId)).takesNoMore) throw refusal;
    if (refusal) await sendAsComment(job, attachment?.fileId ?? result.fileId, result);
    await note({ ...upload, id: findArrived(files, upload)?.id }, true);
  });
}

/** For a file whose field is gone or closed: a failure would hold up all other changes to the work order for good. */
async function sendAsComment(job: SyncJob, localId: string, attachment: UploadResult): Promise<void> {
  const { organizationId, workOrderId } = job.ids;
  const message: PendingMessage = {
    localId,
    createdAt: new Date().toISOString(),
    status: "PRISTINE",
    content: "",
    clientAttachment: { localId, localFile: null, status: "UPLOADED", attachment },
  };
  job.dispatch(upsertPendingMessage({ organizationId, parentId: getCommentThreadId(workOrderId), message }));
  await persistor.flush();
}
