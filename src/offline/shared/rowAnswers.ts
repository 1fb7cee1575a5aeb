import { IChecklistOperation } from "#/data/schema.generated";
import type { PendingRowData } from "#/data/store/offlineData";
import { describeContent, type HeldRow, isChecked } from "#/offline/shared/heldRow";

export const hasAnswer = ({
  value,
  notes,
  checklistOperations,
}: Pick<PendingRowData, "value" | "notes" | "checklistOperations">): boolean =>
  value !== undefined || notes !== undefined || !!checklistOperations?.length;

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

/**
 * Notes in a row's changes what the service holds in their place when they are sent. Those that `sent` lacks are newer,
 * and wait for the next time.
 */
export function noteHeld(
  row: PendingRowData,
  held: HeldRow | undefined,
  sent: PendingRowData | undefined,
): PendingRowData {
  return {
    ...row,
    sentOver: {
      value: row.value === sent?.value ? (held?.value ?? null) : undefined,
      notes: row.notes === sent?.notes ? (held?.notes ?? null) : undefined,
      ...(held && { content: describeContent(held), filledAt: held.filledAt }),
    },
    checklistOperations: row.checklistOperations?.map((operation) => ({
      ...operation,
      sentOver: sent?.checklistOperations?.some(
        ({ op, value }) => op === operation.op && value === operation.value,
      )
        ? isChecked(held, operation.value)
        : undefined,
    })),
  };
}

const isThere = (own: unknown, before: unknown, now: unknown) =>
  own !== undefined && before !== undefined && now !== before && now === own;

/**
 * A row's changes leave together: if one of them is there, all have arrived. So they have if the row was filled since
 * and is as it was: somebody has undone them.
 */
function haveArrived({ value, notes, sentOver, checklistOperations = [] }: PendingRowData, held?: HeldRow) {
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

/** Takes out the answers that have been sent and are over. Newer ones have no note, and stay. */
function withoutOver(row: PendingRowData, held: HeldRow | undefined, hasArrived: boolean): PendingRowData {
  const isOver = (sentOver: unknown, now: unknown) =>
    sentOver !== undefined && (hasArrived || now !== sentOver);
  return {
    ...row,
    value: isOver(row.sentOver?.value, held?.value) ? undefined : row.value,
    notes: isOver(row.sentOver?.notes, held?.notes) ? undefined : row.notes,
    checklistOperations: row.checklistOperations?.filter(
      ({ value, sentOver }) => !isOver(sentOver, isChecked(held, value)),
    ),
  };
}

/** What is left to send of a row's answers: neither those that have arrived, nor what somebody else has changed since. */
export const withoutArrivedAnswers = (row: PendingRowData, held: HeldRow | undefined): PendingRowData =>
  withoutOver({ ...row, refusal: undefined }, held, haveArrived(row, held));

/** What is left to send after a request has succeeded. */
export const withoutSentAnswers = (row: PendingRowData): PendingRowData => ({
  ...withoutOver(row, undefined, true),
  sentOver: undefined,
});
