import {
  IChecklistOperation,
  IFormRowAttachmentOperation,
  type IWorkOrderSyncData,
} from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData, PendingWorkOrder } from "#/data/store/offlineData";
import { describeContent, type HeldRow, isChecked, noteHeld } from "#/offline/shared/heldRow";
import type { ServiceState } from "#/offline/sync/serviceState";

const isAttached = (row: PendingRowData, { attachment }: PendingAttachmentOperation) =>
  !!row.valueAttachmentsAddUriSucess?.[attachment?.originalUrl ?? ""];

const isRemoved = (row: PendingRowData, { attachmentId }: PendingAttachmentOperation) =>
  !!row.valueAttachmentsOperations?.some(
    (other) => other.operation === IFormRowAttachmentOperation.Remove && other.attachmentId === attachmentId,
  );

/** The added files that the service hasn't attached yet. */
export const getUnsentFiles = (row: PendingRowData): PendingAttachmentOperation[] =>
  (row.valueAttachmentsOperations ?? []).filter(
    (operation) => !isAttached(row, operation) && !isRemoved(row, operation),
  );

export const hasAnswer = ({
  value,
  notes,
  checklistOperations,
}: Pick<PendingRowData, "value" | "notes" | "checklistOperations">): boolean =>
  value !== undefined || notes !== undefined || !!checklistOperations?.length;

const mapRows = (
  { procedureData = {} }: PendingWorkOrder,
  change: (row: PendingRowData, rowId: number) => PendingRowData,
) => Object.fromEntries(Object.entries(procedureData).map(([id, row]) => [id, change(row, Number(id))]));

/**
 * Notes what the service has in the place of each change that is about to be sent. Those that `read`, the record from
 * before the `state` was asked for, doesn't hold are newer, and wait for the next time.
 */
export function noteSent(
  record: PendingWorkOrder,
  read: PendingWorkOrder,
  state: ServiceState,
): PendingWorkOrder | null {
  return tidy({
    ...record,
    statusSentOver: record.status === read.status ? state.statusVersion : undefined,
    procedureData: mapRows(record, (row, rowId) =>
      noteHeld(row, state.rows.get(rowId), read.procedureData?.[rowId]),
    ),
  });
}

/** The answers of a row that are sent now. */
export const getSentAnswers = ({ value, notes, sentOver, checklistOperations }: PendingRowData) => ({
  value: sentOver?.value === undefined ? undefined : value,
  notes: sentOver?.notes === undefined ? undefined : notes,
  checklistOperations: checklistOperations?.flatMap((operation) =>
    operation.sentOver === undefined ? [] : { op: operation.op, value: operation.value },
  ),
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

/** A part of the record that is sent by itself where the whole is refused. */
type Part = "status" | number;

/** Takes out the changes that are over; null if nothing is left. `read` gives what a state has in the change's place. */
function withoutOver(
  record: PendingWorkOrder,
  isOver: (part: Part, sentOver: unknown, read: (state: ServiceState) => unknown) => boolean,
): PendingWorkOrder | null {
  return tidy({
    ...record,
    status: isOver("status", record.statusSentOver, (state) => state.statusVersion)
      ? undefined
      : record.status,
    procedureData: mapRows(record, (row, rowId) => {
      const isGone = (sentOver: unknown, read: (held?: HeldRow) => unknown) =>
        isOver(rowId, sentOver, ({ rows }) => read(rows.get(rowId)));
      return {
        ...row,
        value: isGone(row.sentOver?.value, (held) => held?.value) ? undefined : row.value,
        notes: isGone(row.sentOver?.notes, (held) => held?.notes) ? undefined : row.notes,
        checklistOperations: row.checklistOperations?.filter(
          ({ value, sentOver }) => !isGone(sentOver, (held) => isChecked(held, value)),
        ),
      };
    }),
  });
}

const isThere = (own: unknown, before: unknown, now: unknown) =>
  own !== undefined && before !== undefined && now !== before && now === own;

/**
 * A row's changes leave together: if one of them is there, all have arrived. So they have if the row was filled since
 * and is as it was: somebody has undone them.
 */
function hasArrived({ value, notes, sentOver, checklistOperations = [] }: PendingRowData, held?: HeldRow) {
  if (!held || sentOver?.content === undefined) return false;
  if (describeContent(held) === sentOver.content) return held.filledAt !== sentOver.filledAt;
  return (
    isThere(value, sentOver.value, held.value) ||
    isThere(notes, sentOver.notes, held.notes) ||
    checklistOperations.some((item) =>
      isThere(item.op === IChecklistOperation.Add, item.sentOver, isChecked(held, item.value)),
    )
  );
}

/**
 * Takes out what the service has already, and what somebody else has changed since it was sent. To be asked before
 * anything is sent: an earlier answer may be lost.
 */
export function withoutArrived(record: PendingWorkOrder, state: ServiceState): PendingWorkOrder | null {
  const open = {
    ...record,
    procedureData: mapRows(record, (row) => ({ ...row, refusal: undefined })),
  };
  const arrived = new Set<Part>(
    Object.entries(open.procedureData).flatMap(([id, row]) =>
      hasArrived(row, state.rows.get(Number(id))) ? Number(id) : [],
    ),
  );
  return withoutOver(
    open,
    (part, sentOver, read) => sentOver !== undefined && (arrived.has(part) || read(state) !== sentOver),
  );
}

/**
 * Takes out the files that have arrived, and what has arrived with this request. What the person has changed meanwhile
 * has no note, and stays.
 */
export function withoutSent(record: PendingWorkOrder, data: IWorkOrderSyncData): PendingWorkOrder | null {
  const sent = new Set<Part | null | undefined>(data.formRows?.map(({ rowId }) => rowId));
  if (data.status) sent.add("status");
  const open = {
    ...record,
    // What is added meanwhile comes after them.
    timeEntries: record.timeEntries?.slice(data.times?.length ?? 0),
    procedureData: mapRows(record, (row) => ({
      ...row,
      valueAttachmentsOperations: row.valueAttachmentsOperations?.filter(
        (operation) => isRemoved(row, operation) || !isAttached(row, operation),
      ),
    })),
  };
  return withoutOver(open, (part, sentOver) => sentOver !== undefined && sent.has(part));
}
