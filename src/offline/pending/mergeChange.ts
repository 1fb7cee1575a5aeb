import type { PendingRowData, PendingTimeEntry, PendingWorkOrder } from "#/data/store/offlineData";
import { withoutArrived } from "#/workorders/shared/time/getUnlogged";

/** What a person has done to a work order offline. */
export interface PendingChange extends Pick<PendingWorkOrder, "status" | "procedureData"> {
  /** Always the signed-in person's. */
  timeEntry?: PendingTimeEntry & { userId?: number | null; workOrderId?: number };
}

export function mergeChange(
  record: PendingWorkOrder,
  { status, procedureData, timeEntry }: PendingChange,
): PendingWorkOrder {
  const merged = { ...record, ...(status && { status, statusSentOver: undefined }) };
  for (const [rowId, row] of Object.entries(procedureData ?? {}))
    merged.procedureData = { ...merged.procedureData, [rowId]: mergeRow(record.procedureData?.[rowId], row) };
  // If the app ends just after it has recorded a stopwatch, it records it again later. It may have run on since.
  const rest = timeEntry && withoutArrived(timeEntry, record.timeEntries ?? []);
  if (rest) {
    const { userId: _userId, workOrderId: _workOrderId, ...entry } = rest;
    merged.timeEntries = [...(record.timeEntries ?? []), entry];
  }
  return merged;
}

function mergeRow(row: PendingRowData | undefined, change: PendingRowData): PendingRowData {
  const named = Object.entries(change).filter(([, value]) => value !== undefined);
  // What is new hasn't been sent, and may be taken where the last answer was refused.
  const sentOver = {
    ...row?.sentOver,
    value: change.value === undefined ? row?.sentOver?.value : undefined,
    notes: change.notes === undefined ? row?.sentOver?.notes : undefined,
    ...change.sentOver,
  };
  const merged: PendingRowData = { ...row, ...Object.fromEntries(named), sentOver, refusal: undefined };
  if (change.checklistOperations) {
    // Only the last operation on each item counts.
    merged.checklistOperations = [...(row?.checklistOperations ?? []), ...change.checklistOperations].filter(
      ({ value }, index, all) => !all.slice(index + 1).some((later) => later.value === value),
    );
  }
  return merged;
}
