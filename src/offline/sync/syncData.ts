import { equal } from "@wry/equality";
import {
  IConflictResolutionStrategy,
  IUserMessageType,
  type IWorkOrderSyncData,
} from "#/data/schema.generated";
import type { PendingRowData, PendingWorkOrder } from "#/data/store/offlineData";
import type { PendingMessage } from "#/data/store/pendingMessages";
import { formatAttachmentForMutation, uploadResultToMessageType } from "#/data/upload/attachments";

/** What was done on the spot wins over what others did meanwhile. */
const conflictResolution = IConflictResolutionStrategy.Force;

/** Everything except the files of procedure rows, which are sent before. */
export function toSyncData(
  workOrderId: number,
  { status, timeEntries, procedureData }: PendingWorkOrder,
  comments: readonly PendingMessage[],
): IWorkOrderSyncData {
  return {
    offlineCachedAt: new Date().toISOString(),
    status,
    statusConflictResolution: conflictResolution,
    times: timeEntries?.map(({ duration, type, description, hourlyRate, startTime }) => ({
      input: { workOrderTime: { workOrderId, duration, type, description, hourlyRate, startTime } },
      conflictResolution,
    })),
    formRows:
      procedureData &&
      Object.entries(procedureData).map(
        ([rowId, { filledAt, value, notes, checklistOperations, cachedType }]) => ({
          offlineFilledAt: filledAt,
          rowId: Number(rowId),
          input: { value, notes, checklistOperations },
          cachedType,
          conflictResolution,
        }),
      ),
    comments: comments.length > 0 ? comments.map(toComment) : undefined,
  };
}

function toComment({ localId, content, clientAttachment }: PendingMessage) {
  const file = clientAttachment?.attachment;
  return {
    clientId: localId,
    content,
    type: file ? uploadResultToMessageType(file) : IUserMessageType.Text,
    attachment: file ? formatAttachmentForMutation(file) : undefined,
  };
}

const withoutMarks = (row: PendingRowData = {}) => ({
  ...row,
  valueAttachmentsAddUriSucess: undefined,
  sentFiles: undefined,
});

/** What the person has changed while `sent` was on its way; null if nothing. */
export function withoutSent(record: PendingWorkOrder, sent: PendingWorkOrder): PendingWorkOrder | null {
  const timeEntries = record.timeEntries?.slice(sent.timeEntries?.length ?? 0) ?? [];
  // A row that has changed is sent again as a whole, which does no harm.
  const rows = Object.entries(record.procedureData ?? {}).filter(
    ([rowId, row]) => !equal(withoutMarks(row), withoutMarks(sent.procedureData?.[rowId])),
  );
  const rest: PendingWorkOrder = {
    ...(record.status && record.status !== sent.status && { status: record.status }),
    ...(timeEntries.length > 0 && { timeEntries }),
    ...(rows.length > 0 && { procedureData: Object.fromEntries(rows) }),
  };
  return Object.keys(rest).length > 0 ? rest : null;
}
