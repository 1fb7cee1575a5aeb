import { IFormRowAttachmentOperation, type IWorkOrderSyncData } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData, PendingWorkOrder } from "#/data/store/offlineData";
import { isOnWeb } from "#/data/upload/attachments";
import type { UploadResult } from "#/data/upload/UploadResult";
import { hasAnswer, noteHeld, withoutArrivedAnswers, withoutSentAnswers } from "#/offline/shared/rowAnswers";
import type { ServiceState } from "#/offline/sync/serviceState";
import { findStoredFile } from "#/procedures/shared/findStoredFile";

const isAttached = (row: PendingRowData, { attachment, upload }: PendingAttachmentOperation) =>
  upload?.id !== undefined || !!row.valueAttachmentsAddUriSucess?.[attachment?.originalUrl ?? ""];

const isRemoved = (row: PendingRowData, { attachmentId }: PendingAttachmentOperation) =>
  !!row.valueAttachmentsOperations?.some(
    (other) => other.operation === IFormRowAttachmentOperation.Remove && other.attachmentId === attachmentId,
  );

/** The added files that the service hasn't attached yet. */
export const getUnsentFiles = (row: PendingRowData): PendingAttachmentOperation[] =>
  (row.valueAttachmentsOperations ?? []).filter(
    (operation) => !isAttached(row, operation) && !isRemoved(row, operation),
  );

/** An added file that is on the web was picked online: it has been uploaded there, and perhaps attached. */
export const getUpload = ({ attachment, upload }: PendingAttachmentOperation): UploadResult | undefined =>
  isOnWeb(attachment?.originalUrl)
    ? { fileId: "", fileName: null, mimeType: null, originalUrl: null, ...attachment }
    : upload;

const mapRows = (
  { procedureData = {} }: PendingWorkOrder,
  change: (row: PendingRowData, rowId: number) => PendingRowData,
) => Object.fromEntries(Object.entries(procedureData).map(([id, row]) => [id, change(row, Number(id))]));

/**
 * Takes out what the service has already, and what somebody else has changed since it was sent. To be asked before
 * anything is sent: an earlier answer may be lost. Added files stay, with their ids there, as long as others wait: the
 * person may remove them.
 */
export function withoutArrived(record: PendingWorkOrder, state: ServiceState): PendingWorkOrder | null {
  const { status, statusSentOver = state.statusVersion } = record;
  return tidy({
    ...record,
    status: statusSentOver === state.statusVersion ? status : undefined,
    // What was added since comes after them.
    timeEntries: [...state.unlogged, ...(record.timeEntries ?? []).slice(state.timesAsked)],
    procedureData: mapRows(record, (row, rowId) => {
      const held = state.rows.get(rowId);
      return {
        ...withoutArrivedAnswers(row, held),
        valueAttachmentsOperations: row.valueAttachmentsOperations?.map((operation) => {
          const upload = getUpload(operation);
          const arrived = findStoredFile(held?.files, upload);
          return upload && arrived ? { ...operation, upload: { ...upload, id: arrived.id } } : operation;
        }),
      };
    }),
  });
}

/**
 * Notes what the service has in the place of each change that is about to be sent. Those that `read`, the record from
 * before the `state` was asked for, doesn't hold are newer, and wait for the next time.
 */
export const noteSent = (
  record: PendingWorkOrder,
  read: PendingWorkOrder,
  state: ServiceState,
): PendingWorkOrder | null =>
  tidy({
    ...record,
    statusSentOver: record.status === read.status ? state.statusVersion : undefined,
    procedureData: mapRows(record, (row, rowId) =>
      noteHeld(row, state.rows.get(rowId), read.procedureData?.[rowId]),
    ),
  });

/** The answers of a row that are sent now. */
export const getSentAnswers = ({ value, notes, sentOver, checklistOperations }: PendingRowData) => ({
  value: sentOver?.value === undefined ? undefined : value,
  notes: sentOver?.notes === undefined ? undefined : notes,
  checklistOperations: checklistOperations?.flatMap((operation) =>
    operation.sentOver === undefined ? [] : { op: operation.op, value: operation.value },
  ),
});

/**
 * Takes out the files that have arrived, and what has arrived with this request. What the person has changed meanwhile
 * has no note, and stays.
 */
export const withoutSent = (
  record: PendingWorkOrder,
  { status, times, formRows }: IWorkOrderSyncData,
): PendingWorkOrder | null =>
  tidy({
    ...record,
    status: status && record.statusSentOver !== undefined ? undefined : record.status,
    timeEntries: record.timeEntries?.slice(times?.length ?? 0),
    procedureData: mapRows(record, (row, rowId) => ({
      ...(formRows?.some((sent) => sent.rowId === rowId) ? withoutSentAnswers(row) : row),
      valueAttachmentsOperations: row.valueAttachmentsOperations?.filter(
        (operation) => isRemoved(row, operation) || !isAttached(row, operation),
      ),
    })),
  });

/** Null where nothing is left. */
function tidy({ status, statusSentOver, timeEntries, procedureData = {} }: PendingWorkOrder) {
  const rows = Object.entries(procedureData).filter(
    ([, row]) => hasAnswer(row) || !!row.valueAttachmentsOperations?.length,
  );
  const tidied: PendingWorkOrder = {
    ...(status && { status, statusSentOver }),
    ...(timeEntries?.length && { timeEntries }),
    ...(rows.length > 0 && { procedureData: Object.fromEntries(rows) }),
  };
  return Object.keys(tidied).length > 0 ? tidied : null;
}
