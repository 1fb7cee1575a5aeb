import { IChecklistOperation } from "#/data/schema.generated";
import type { Answers, HeldRow, PendingRowData } from "#/data/store/offlineData";
import { describeContent, isChecked } from "#/offline/shared/heldRow";

export const hasAnswer = ({ value, notes, checklistOperations }: Answers = {}): boolean =>
  value !== undefined || notes !== undefined || !!checklistOperations?.length;

/** Gets each answer, and how to read from a row what stands in its place. */
type Test = (answer: unknown, read: (row: HeldRow) => unknown) => boolean;

const filterAnswers = ({ value, notes, checklistOperations }: Answers, test: Test): Answers => ({
  value: value !== undefined && test(value, (row) => row.value) ? value : undefined,
  notes: notes !== undefined && test(notes, (row) => row.notes) ? notes : undefined,
  checklistOperations: checklistOperations?.filter(({ op, value: item }) =>
    test(op === IChecklistOperation.Add, (row) => isChecked(row, item)),
  ),
});

/** Those that the `others` lack. */
const withoutAnswers = ({ value, notes, checklistOperations }: Answers, others: Answers): Answers => ({
  value: value === others.value ? undefined : value,
  notes: notes === others.notes ? undefined : notes,
  // Earlier versions have stored more with an item than the service takes.
  checklistOperations: checklistOperations?.flatMap(({ op, value: item }) =>
    others.checklistOperations?.some((other) => other.op === op && other.value === item)
      ? []
      : { op, value: item },
  ),
});

/** Those that the `others` have as well. */
export const getShared = (answers: Answers, others: Answers = {}): Answers =>
  withoutAnswers(answers, withoutAnswers(answers, others));

/** Adds a change to what waits to be sent of a row. */
export function mergeRow(row: PendingRowData = {}, change: PendingRowData): PendingRowData {
  const named = Object.entries(change).filter(([, value]) => value !== undefined);
  // What is new hasn't been sent, even if something like it has.
  const sent = withoutAnswers(row.attempt?.sent ?? {}, withoutAnswers(change, row));
  const attempt = row.attempt && { ...row.attempt, sent };
  const merged: PendingRowData = { ...row, attempt, ...Object.fromEntries(named), refusal: undefined };
  if (change.checklistOperations) {
    // Only the last operation on each item counts.
    merged.checklistOperations = [...(row.checklistOperations ?? []), ...change.checklistOperations].filter(
      ({ value }, index, all) => !all.slice(index + 1).some((later) => later.value === value),
    );
  }
  const replaced = withoutAnswers(row.attempt?.sent ?? {}, merged);
  if (hasAnswer(replaced)) merged.replaced = replaced;
  return merged;
}

/** What is left to send after a request has succeeded. */
export const withoutSentAnswers = ({ attempt, ...row }: PendingRowData): PendingRowData => ({
  ...row,
  ...withoutAnswers(row, attempt?.sent ?? {}),
});

/** What is left to send of a row's answers: neither those that have arrived, nor what somebody else has changed since. */
export function withoutArrivedAnswers(row: PendingRowData, now: HeldRow | undefined): PendingRowData {
  const { sent = {}, held = now } = row.attempt ?? {};
  const over = now && held ? getOver(row, sent, held, now) : sent;
  return { ...row, ...withoutAnswers(row, over), refusal: undefined };
}

const isSame = (text: string | null | undefined, stored: string | null) => (text ?? "") === (stored ?? "");

function getOver(row: PendingRowData, sent: Answers, held: HeldRow, now: HeldRow): Answers {
  const stands: Test = (answer, read) => read(now) === answer;
  // The person's own older answer came last: it is no reason to drop the newer one.
  if (now.isOwn && hasAnswer(filterAnswers(row.replaced ?? {}, stands))) return filterAnswers(row, stands);
  // A row's answers leave together: if one of them is there, all have arrived. So they have if the row was filled since
  // and is as it was: somebody has undone them.
  const hasArrived =
    describeContent(now) === describeContent(held)
      ? now.filledAt !== held.filledAt
      : hasAnswer(filterAnswers(sent, (answer, read) => read(now) === answer && read(held) !== answer));
  if (hasArrived) return sent;
  const older = {
    ...sent,
    // Taken back to what stood there before: somebody else's answer is the newer one.
    ...(sent.value !== undefined && isSame(row.value, held.value) && { value: row.value }),
    ...(sent.notes !== undefined && isSame(row.notes, held.notes) && { notes: row.notes }),
  };
  return filterAnswers(older, (_, read) => read(now) !== read(held));
}
