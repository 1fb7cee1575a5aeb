import type { PendingRowData } from "#/data/store/offlineData";
import type { HeldRow } from "#/offline/shared/heldRow";
import { withoutArrived, withoutSent } from "#/offline/sync/sentOver";

/** Adds a change to what waits to be sent of a row. */
export function mergeRow(row: PendingRowData | undefined, change: PendingRowData): PendingRowData {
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

/** As `mergeRow`, but what is only tried again stays noted as sent. */
export function addAnswer(row: PendingRowData | undefined, change: PendingRowData): PendingRowData {
  const isAgain =
    (change.value === undefined || change.value === row?.value) &&
    (change.notes === undefined || change.notes === row?.notes) &&
    (change.checklistOperations ?? []).every((item) =>
      row?.checklistOperations?.some(({ op, value }) => op === item.op && value === item.value),
    );
  return row && isAgain ? row : mergeRow(row, change);
}

/** What is left to send of a row's answers; nothing where all have arrived, or somebody else has changed them since. */
export const withoutArrivedAnswers = (row: PendingRowData, held: HeldRow): PendingRowData | undefined =>
  withoutArrived(
    { procedureData: { 0: row } },
    { statusVersion: "", takesAnswers: true, rows: new Map([[0, held]]) },
  )?.procedureData?.[0];

/** What is left to send after a request has succeeded. */
export function withoutSentAnswers(row: PendingRowData): PendingRowData | undefined {
  const rest = withoutSent({ procedureData: { 0: row } }, { formRows: [{ rowId: 0 }] })?.procedureData?.[0];
  return rest && { ...rest, sentOver: undefined };
}
