import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { IFormRowAttachmentOperation, type IFormRowAttachmentOperationInput } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData } from "#/data/store/offlineData";
import { type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { persistor } from "#/data/store/store";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import type { UploadResult } from "#/data/upload/UploadResult";
import { getCommentThreadId } from "#/offline/pending/pendingComments";
import { Refusal } from "#/offline/sync/Refusal";
import { getUnsentFiles } from "#/offline/sync/sentOver";
import type { ServiceState } from "#/offline/sync/serviceState";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { uploadFile } from "#/offline/sync/uploadFile";
import { FillWorkOrderFormValueDocument } from "#/workorders/shared/details/FillWorkOrderFormValue.generated";

const { Add, Remove } = IFormRowAttachmentOperation;

interface Place {
  job: SyncJob;
  rowId: number;
  /** What the row held when the attempt began. */
  files: readonly IAttachmentFragment[];
  /** A colleague may have completed the work order, or removed the row. */
  takesFiles: boolean;
}

/** What is left to do about the files of a procedure's row. */
export function getRowTasks(
  job: SyncJob,
  state: ServiceState,
  rowId: number,
  row: PendingRowData,
): (() => Promise<void>)[] {
  const stored = state.rows.get(rowId);
  const place = { job, rowId, files: stored?.files ?? [], takesFiles: !!stored && state.takesAnswers };
  const operations = row.valueAttachmentsOperations ?? [];
  return [
    ...operations.flatMap(({ operation, attachmentId }) =>
      operation === Remove && attachmentId ? [() => removeFile(place, attachmentId, operations)] : [],
    ),
    ...getUnsentFiles(row).map((addition) => () => addFile(place, addition)),
  ];
}

export async function changeRow(
  job: SyncJob,
  rowId: number,
  change: (row: PendingRowData) => PendingRowData,
): Promise<void> {
  await job.note((record) => ({
    ...record,
    procedureData: { ...record.procedureData, [rowId]: change(record.procedureData?.[rowId] ?? {}) },
  }));
}

/** Gives the files that the row has now. */
async function fillRow({ job, rowId }: Place, operation: IFormRowAttachmentOperationInput) {
  const input = { attachmentOperations: [operation] };
  const answer = (await job.mutate(FillWorkOrderFormValueDocument, { rowId, input })).data
    ?.fillWorkOrderFormRow;
  if (!answer?.success) throw new Refusal(answer?.errors?.[0]?.error || "The change of a file was refused.");
  return answer.row?.valueAttachments ?? [];
}

/** The service gives a file an id of its own, but its address still names the upload. */
const findUpload = (files: readonly IAttachmentFragment[], { fileId, originalUrl }: UploadResult) =>
  files.find(
    (file) => file.originalUrl === originalUrl || (!!fileId && !!file.originalUrl?.includes(fileId)),
  );

async function removeFile(
  place: Place,
  attachmentId: number,
  operations: readonly PendingAttachmentOperation[],
): Promise<void> {
  // One that was added offline may have arrived before it was removed again.
  const added = operations.find((other) => other.operation === Add && other.attachmentId === attachmentId);
  const file = added
    ? added.upload && findUpload(place.files, added.upload)
    : place.files.find(({ id }) => id === attachmentId);
  // If the row takes no more changes, the file stays: that must not hold up the other changes.
  if (file && place.takesFiles) await fillRow(place, { attachmentId: file.id, operation: Remove });
  await changeRow(place.job, place.rowId, ({ valueAttachmentsOperations = [], ...row }) => ({
    ...row,
    valueAttachmentsOperations: valueAttachmentsOperations.filter(
      (other) => other.attachmentId !== attachmentId,
    ),
  }));
}

async function addFile(
  place: Place,
  { attachmentId, attachment, upload }: PendingAttachmentOperation,
): Promise<void> {
  const {
    fileId = "",
    fileName = null,
    mimeType = null,
    originalUrl = null,
    width,
    height,
  } = attachment ?? {};
  const uri = originalUrl ?? "";
  const note = (result: UploadResult, hasArrived: boolean) =>
    changeRow(place.job, place.rowId, (row) => ({
      ...row,
      valueAttachmentsOperations: row.valueAttachmentsOperations?.map((operation) =>
        operation.attachment?.originalUrl === uri ? { ...operation, upload: result } : operation,
      ),
      ...(hasArrived && {
        valueAttachmentsAddUriSucess: { ...row.valueAttachmentsAddUriSucess, [uri]: true },
      }),
    }));

  async function attach(result: UploadResult) {
    // Before the request leaves: its answer may be lost.
    await note(result, false);
    if (place.takesFiles) {
      const input = { attachment: formatAttachmentForMutation(result), operation: Add };
      const files = await fillRow(place, {
        ...input,
        ...(attachmentId && attachmentId > 0 && { attachmentId }),
      });
      return note({ ...result, id: findUpload(files, result)?.id }, true);
    }
    await sendAsComment(place.job, fileId || result.fileId, result);
    return note(result, true);
  }

  // One that was picked online has been uploaded there, and perhaps attached.
  const known = upload ?? (/^https?:/.test(uri) ? { fileId, fileName, mimeType, originalUrl } : undefined);
  const arrived = known && findUpload(place.files, known);
  if (arrived) await note({ ...known, id: arrived.id }, true);
  else if (known) await attach(known);
  else {
    const file = { uri, name: fileName ?? "", type: mimeType ?? "FILE", width, height };
    await uploadFile(place.job, String(attachmentId ?? uri), file, attach);
  }
}

/** For a file whose field is gone or closed. */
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
