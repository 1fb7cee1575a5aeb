import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getGraphQLClient } from "#/data/graphql/client";
import { IFormRowAttachmentOperation, type IFormRowAttachmentOperationInput } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData, PendingWorkOrder } from "#/data/store/offlineData";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import type { UploadResult } from "#/data/upload/UploadResult";
import { i18n } from "#/i18n/i18n";
import { getCachedWorkOrderDetails } from "#/offline/files/cachedFiles";
import { toHeldRow } from "#/offline/shared/heldRow";
import { keepMessageFiles } from "#/offline/shared/keepMessageFiles";
import { toLocalFile } from "#/offline/shared/offlineRowFiles";
import { allowOwnFiles, hasAnswer, replaces } from "#/offline/shared/rowAnswers";
import { isRefusal, Refusal } from "#/data/errors/Refusal";
import { getUnsentFiles, getUpload } from "#/offline/sync/attempt";
import {
  moveAnswerToComments,
  moveStatusToComments,
  nameAnswer,
  sendAsComment,
  UNCHECKED,
} from "#/offline/sync/sendAsComment";
import type { ServiceState } from "#/offline/sync/serviceState";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { uploadFile } from "#/offline/sync/uploadFile";
import { findStoredFile } from "#/procedures/shared/findStoredFile";
import { readRow } from "#/workorders/shared/data/details/readRow";
import { FillWorkOrderFormValueDocument } from "#/workorders/shared/data/details/FillWorkOrderFormValue.generated";
import { nameRows } from "#/workorders/shared/nameRows";

const { Add, Remove } = IFormRowAttachmentOperation;

interface Place {
  job: SyncJob;
  state: ServiceState;
  rowId: number;
  row: PendingRowData;
  /** A colleague may have completed the work order, or removed the row. */
  takesFiles: boolean;
}

/**
 * Sends what was done to the files of procedure rows, and moves what the work order no longer takes to the comments. Each one that
 * has arrived is noted at once, so that another attempt leaves it out. What `read`, the record from before the `state` was
 * asked for, doesn't hold waits for the next time. Gives the refusals, or null if anything else has failed.
 */
export async function sendRowFiles(
  job: SyncJob,
  state: ServiceState,
  { procedureData = {}, status }: PendingWorkOrder,
  read: PendingWorkOrder,
): Promise<string[] | null> {
  const tasks = Object.entries(procedureData).flatMap(([id, row]) => {
    const earlier = read.procedureData?.[id]?.valueAttachmentsOperations ?? [];
    const isEarlier = ({ operation, attachmentId }: PendingAttachmentOperation) =>
      earlier.some((other) => other.operation === operation && other.attachmentId === attachmentId);
    return getTasks(job, state, Number(id), row, isEarlier);
  });
  if (status && !state.takesStatus) tasks.push(() => moveStatusToComments(job, status));
  if (tasks.length === 0) return [];
  job.setState({ step: "UPLOADING_ATTACHMENTS", error: undefined });
  // All must have ended before another attempt may begin.
  const outcomes = await Promise.allSettled(tasks.map((task) => task()));
  if (job.hasCommented) await job.tell(i18n.t("offline-syncing::fieldsWereClosed"));
  const errors = outcomes.flatMap((outcome) => (outcome.status === "rejected" ? [outcome.reason] : []));
  const failure = errors.find((error) => !isRefusal(error));
  if (failure) logErrorAndGetMessage(failure, { from: "Offline::uploadAttachments", ...job.ids });
  return failure ? null : errors.map(({ message }) => message);
}

function getTasks(
  job: SyncJob,
  state: ServiceState,
  rowId: number,
  row: PendingRowData,
  isChosen: (operation: PendingAttachmentOperation) => boolean,
) {
  const held = state.rows.get(rowId);
  // Nobody can put a closed procedure right: what was refused can't wait there, and a colleague's answer stands.
  const isInTheWay = !!held && state.colleaguesRows.has(rowId) && replaces(row, held);
  // Finished work takes answers all the same, but not from somebody who only reports by now.
  const takesAnswer = !!held && (state.takesAnswers || (state.takesStatus && !(row.refusal || isInTheWay)));
  const place = { job, state, rowId, row, takesFiles: !!held && state.takesAnswers };
  const operations = row.valueAttachmentsOperations ?? [];
  return [
    ...(takesAnswer || !hasAnswer(row) ? [] : [() => moveAnswerToComments(job, rowId, row, held)]),
    ...operations
      .filter(isChosen)
      .flatMap(({ operation, attachmentId }) =>
        operation === Remove && attachmentId ? [() => removeFile(place, attachmentId, operations)] : [],
      ),
    ...getUnsentFiles(row)
      .filter((operation) => isChosen(operation) && !(operation.refusal && place.takesFiles))
      .map((addition) => () => addFile(place, addition)),
  ];
}

/** Gives the files that the row has now. */
async function fillRow({ job, state, rowId }: Place, operation: IFormRowAttachmentOperationInput) {
  const input = { attachmentOperations: [operation] };
  const held = state.rows.get(rowId);
  if (held) await job.noteRow(rowId, (row) => allowOwnFiles(row, held));
  const answer = (await job.mutate(FillWorkOrderFormValueDocument, { rowId, input })).data
    ?.fillWorkOrderFormRow;
  if (!answer?.success) throw new Refusal(answer?.errors?.[0]?.error || "The change of a file was refused.");
  // The row's answers follow, over this version.
  if (answer.row) state.rows.set(rowId, toHeldRow(answer.row));
  return answer.row?.valueAttachments ?? [];
}

async function removeFile(
  place: Place,
  attachmentId: number,
  operations: readonly PendingAttachmentOperation[],
): Promise<void> {
  // One that was added offline may have arrived before it was removed again.
  const added = operations.find((other) => other.operation === Add && other.attachmentId === attachmentId);
  const held = place.state.rows.get(place.rowId)?.files;
  const file = held?.find(({ id }) => id === (added ? added.upload?.id : attachmentId));
  if (file && place.takesFiles) await fillRow(place, { attachmentId: file.id, operation: Remove });
  // The file stays, and others are told that it doesn't belong there.
  else if (file)
    await sendAsComment(place.job, {
      localId: `${place.rowId} ${file.id} ${Remove}`,
      content: `${await getName(place)}\n${UNCHECKED} ${file.fileName || i18n.t("componentLabels.file")}`,
    });
  await place.job.noteRow(place.rowId, ({ valueAttachmentsOperations = [], ...row }) => ({
    ...row,
    valueAttachmentsOperations: valueAttachmentsOperations.filter(
      (other) => other.attachmentId !== attachmentId,
    ),
  }));
}

/** A photo alone doesn't tell where it belongs. Of the row, only the client's cache may be left. */
async function getName({ job, rowId, row }: Place): Promise<string> {
  if (row.label) return nameAnswer(row);
  const copy = await getCachedWorkOrderDetails(job.ids.organizationId, job.ids.workOrderId);
  const known =
    nameRows(copy?.form?.rows).find(({ id }) => id === rowId) ?? readRow(await getGraphQLClient(), rowId);
  return nameAnswer({ ...row, label: known?.label });
}

async function addFile(place: Place, addition: PendingAttachmentOperation): Promise<void> {
  const { attachmentId, attachment, isComment } = addition;
  const uri = attachment?.originalUrl ?? "";
  const mayFit = place.takesFiles && !isComment;
  const note = (change: Partial<PendingAttachmentOperation>, hasArrived = false) =>
    place.job.noteRow(place.rowId, (row) => ({
      ...row,
      valueAttachmentsOperations: row.valueAttachmentsOperations?.map((operation) =>
        operation.attachment?.originalUrl === uri ? { ...operation, ...change } : operation,
      ),
      ...(hasArrived && {
        valueAttachmentsAddUriSucess: { ...row.valueAttachmentsAddUriSucess, [uri]: true },
      }),
    }));

  async function attach(result: UploadResult) {
    // Before the request leaves: its answer may be lost.
    await note({ upload: result });
    const input = { attachment: formatAttachmentForMutation(result), operation: Add };
    const files = mayFit && (await fillRow(place, input).catch(nullIfRefused));
    if (files) return note({ upload: { ...result, id: findStoredFile(files, result)?.id } }, true);
    await note({ isComment: true });
    const content = await getName(place);
    const localId = attachment?.fileId || result.fileId;
    const clientAttachment = { localId, localFile: null, status: "UPLOADED", attachment: result } as const;
    await sendAsComment(place.job, { localId, content, clientAttachment });
    return note({}, true);
  }

  const upload = getUpload(addition);
  const localFile = toLocalFile(attachment ?? {});
  // The service may have forgotten an earlier upload: what the device still holds is uploaded anew.
  if (upload?.originalUrl === uri) await attach(upload);
  else
    await uploadFile(place.job, String(attachmentId ?? uri), localFile, attach).catch(
      async (error: unknown) => {
        // Its field takes it over as soon as the person sees it.
        if (isRefusal(error)) await (mayFit ? note({ refusal: error.message }) : failAmongComments());
        throw error;
      },
    );

  async function failAmongComments() {
    const content = await getName(place);
    const localId = attachment?.fileId || uri;
    const file = { localId, localFile, status: "CANCELLED", attachment: null } as const;
    let isKept: Promise<void> | undefined;
    await keepMessageFiles([file], ([clientAttachment]) => {
      if (clientAttachment === file) throw new Error("The device has no room for the file's copy.");
      isKept = sendAsComment(place.job, { localId, content, clientAttachment, status: "ERRORED" });
    });
    await isKept;
    await note({}, true);
  }
}

function nullIfRefused(error: unknown): null {
  if (!isRefusal(error)) throw error;
  return null;
}
