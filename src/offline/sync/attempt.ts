import { equal } from "@wry/equality";
import { type IWorkOrderSyncData, IWorkOrderStatus } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData, PendingWorkOrder } from "#/data/store/offlineData";
import { isOnWeb } from "#/data/upload/attachments";
import type { UploadResult } from "#/data/upload/UploadResult";
import { i18n } from "#/i18n/i18n";
import { isRemoved } from "#/offline/shared/offlineRowFiles";
import { getShared, withoutArrivedAnswers, withoutSentAnswers } from "#/offline/shared/rowAnswers";
import type { ServiceState } from "#/offline/sync/serviceState";
import { findStoredFile } from "#/procedures/shared/findStoredFile";

const isAttached = (row: PendingRowData, { attachment, upload }: PendingAttachmentOperation) =>
  upload?.id !== undefined || !!row.valueAttachmentsAddUriSucess?.[attachment?.originalUrl ?? ""];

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
 * Takes out what the service has already, and drops or marks what somebody else has changed since it was sent. To be
 * asked before anything is sent: an earlier answer may be lost. Added files stay, with their ids there, as long as others
 * wait: the person may remove them. So does what `read`, the record from before the `state` was asked for, doesn't hold.
 */
export function withoutArrived(
  record: PendingWorkOrder,
  read: PendingWorkOrder,
  state: ServiceState,
): PendingWorkOrder {
  const { status, attempt, isReopened } = record;
  const { workOrder } = state;
  // What the person has chosen since the state was asked for has no attempt yet.
  const isOvertaken =
    (attempt && state.hasChangedStatus) ||
    (workOrder.status === IWorkOrderStatus.Done && status !== IWorkOrderStatus.Done && !isReopened);
  // What was canceled isn't done.
  const isHeld = status === read.status && status === workOrder.status && !workOrder.statusVariant;
  return {
    ...record,
    status: isOvertaken || isHeld ? undefined : status,
    timeEntries: [...state.unlogged, ...(record.timeEntries ?? []).slice(read.timeEntries?.length)],
    procedureData: mapRows(record, (row, rowId) => {
      const held = state.rows.get(rowId);
      return {
        ...(held ? withoutArrivedAnswers(row, held) : row),
        valueAttachmentsOperations: row.valueAttachmentsOperations?.map((operation) => {
          const upload = getUpload(operation);
          const arrived = findStoredFile(held?.files, upload);
          return upload && arrived ? { ...operation, upload: { ...upload, id: arrived.id } } : operation;
        }),
      };
    }),
  };
}

/** Notes that this status is about to be sent, unless the person has chosen another one meanwhile. */
export const noteStatusSent = (
  record: PendingWorkOrder,
  status: IWorkOrderStatus | undefined,
  state: ServiceState,
): PendingWorkOrder => ({
  ...record,
  attempt: status && record.status === status ? { sent: status, held: state.latestStatusChange } : undefined,
});

/**
 * Notes what is about to be sent. What `read`, the record from before the `state` was asked for, doesn't hold is newer,
 * and waits for the next time.
 */
export const noteSent = (
  record: PendingWorkOrder,
  { status, procedureData }: PendingWorkOrder,
  state: ServiceState,
): PendingWorkOrder => ({
  ...noteStatusSent(record, status, state),
  procedureData: mapRows(record, (row, rowId) => {
    if (row.refusal) return row;
    const earlier = procedureData?.[rowId];
    // Its answer was lost online, and it was recorded since: only the next state tells whether it has arrived.
    if (row.attempt && !equal(row.attempt.sent, earlier?.attempt?.sent))
      return { ...row, refusal: i18n.t("notSavedYet") };
    const sent = getShared(row, earlier);
    return { ...row, attempt: { sent, held: state.rows.get(rowId)?.version ?? "" } };
  }),
});

/** Takes out the files that have arrived, and the answers and the status that have arrived with this request. */
export const withoutSent = (
  record: PendingWorkOrder,
  { status, formRows }: IWorkOrderSyncData,
): PendingWorkOrder => ({
  ...record,
  status: status && record.attempt ? undefined : record.status,
  procedureData: mapRows(record, (row, rowId) => ({
    ...(formRows?.some((sent) => sent.rowId === rowId) ? withoutSentAnswers(row) : row),
    valueAttachmentsOperations: row.valueAttachmentsOperations?.filter(
      (operation) => isRemoved(row, operation) || !isAttached(row, operation),
    ),
  })),
});
