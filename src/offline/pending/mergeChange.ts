import type { PendingTimeEntry, PendingWorkOrder } from "#/data/store/offlineData";
import { mergeRow } from "#/offline/shared/rowAnswers";
import { withoutLogged } from "#/workorders/shared/time/getUnlogged";

/** What a person has done to a work order offline. */
export interface PendingChange extends Pick<PendingWorkOrder, "status" | "isReopened" | "procedureData"> {
  /** Always the signed-in person's. */
  timeEntry?: PendingTimeEntry & { userId?: number | null; workOrderId?: number };
}

export function mergeChange(
  record: PendingWorkOrder,
  { status, isReopened, procedureData, timeEntry }: PendingChange,
): PendingWorkOrder {
  // Whoever takes back a "Done" of their own that was never sent reopens nothing.
  const sawFinished = isReopened && (!record.status || !!record.attempt);
  const changed = { status, isReopened: record.isReopened || sawFinished, attempt: undefined };
  const merged = { ...record, ...(status && changed) };
  for (const [rowId, row] of Object.entries(procedureData ?? {}))
    merged.procedureData = { ...merged.procedureData, [rowId]: mergeRow(record.procedureData?.[rowId], row) };
  // If the app ends just after it has recorded a stopwatch, it records it again later. It may have run on since.
  const rest = timeEntry && withoutLogged(timeEntry, record.timeEntries ?? []);
  if (rest) {
    const { userId: _userId, workOrderId: _workOrderId, ...entry } = rest;
    merged.timeEntries = [...(record.timeEntries ?? []), entry];
  }
  return merged;
}
