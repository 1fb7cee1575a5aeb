import {
  IChecklistOperation,
  type IChecklistOperationInput,
  type IFillWorkOrderFormRowInput,
  IFormRowType,
} from "#/data/schema.generated";
import type { Attempt } from "#/data/store/attempt";
import type { Answers, PendingRowData } from "#/data/store/offlineData";
import { showStored } from "#/i18n/dates";
import { i18n } from "#/i18n/i18n";
import { showNumber } from "#/i18n/numbers";
import type { HeldRow } from "#/offline/shared/heldRow";
import { changeChecklist, parseChecklist } from "#/procedures/shared/checklist";
import { translateRadioOptionLabels } from "#/procedures/shared/choices";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

export const CHECKED = "✓";

const translateChoice = (value: string) => translateRadioOptionLabels(i18n.t, value);

/** The answers that don't read as they are stored. */
const toText: Partial<Record<IFormRowType, (value: string) => string>> = {
  CHECK: () => CHECKED,
  DATE: showStored,
  METER: showNumber,
  NUMBER: showNumber,
  NUMBER_AMOUNT: showNumber,
  RADIO_STANDARD_TEST: translateChoice,
  RADIO_YESNONA: translateChoice,
};

export const showAnswer = ({ cachedType }: PendingRowData, value: string): string =>
  ((cachedType && toText[cachedType]) ?? String)(value);

export const hasAnswer = ({ value, notes, checklistOperations }: IFillWorkOrderFormRowInput = {}): boolean =>
  value !== undefined || notes !== undefined || !!checklistOperations?.length;

/** A field that asks for something else by now has no use for the answer: it counts as removed. */
export const takesAnswer = (
  { type, meter }: { type: IFormRowType; meter?: { id: number } | null },
  { cachedType = type, meterId = meter?.id }: PendingRowData = {},
): boolean => cachedType === type && (type !== IFormRowType.Meter || meterId === meter?.id);

/** Those that the `others` lack. */
export const withoutAnswers = ({ value, notes, checklistOperations }: Answers, others: Answers): Answers => ({
  value: value === others.value ? undefined : value,
  notes: notes === others.notes ? undefined : notes,
  checklistOperations: checklistOperations?.filter(
    ({ op, value: item }) =>
      !others.checklistOperations?.some((other) => other.op === op && other.value === item),
  ),
});

/** Those that the `others` have as well. */
export const getShared = (answers: Answers, others: Answers = {}): Answers =>
  withoutAnswers(answers, withoutAnswers(answers, others));

/** Those that the row doesn't hold. */
export function getMissing(
  { value, notes, checklistOperations }: Answers,
  held: Pick<HeldRow, "value" | "notes">,
): Answers {
  const checked = parseChecklist(held.value);
  return {
    value: (value ?? "") === (held.value ?? "") ? undefined : value,
    notes: notes === (held.notes ?? "") ? undefined : notes,
    checklistOperations: checklistOperations?.filter(
      ({ op, value: item }) => checked.includes(item) !== (op === IChecklistOperation.Add),
    ),
  };
}

/**
 * Whether they would take the place of what the row holds, or sign it: it names whoever answered last, and when. Only new
 * ticks belong beside the others.
 */
export function replaces(answers: Answers, held: HeldRow): boolean {
  const ticks = getMissing(answers, held).checklistOperations ?? [];
  const areNew = ticks.length > 0 && ticks.every(({ op }) => op === IChecklistOperation.Add);
  return (!!held.value && !areNew) || (answers.notes !== undefined && !!held.notes);
}

/** The row as it will be with these answers. */
export function mergeAnswers(
  row: IWorkOrderFormRowFragment,
  { value = row.value, notes, checklistOperations }: IFillWorkOrderFormRowInput,
): IWorkOrderFormRowFragment {
  const merged = { ...row, value };
  if (row.type === IFormRowType.Checklist && checklistOperations?.length)
    merged.value = changeChecklist(value, checklistOperations);
  if (typeof notes === "string")
    merged.notes = notes ? { __typename: "TokenizedText", text: notes, tokens: [] } : null;
  return merged;
}

/** Adds a change to what waits to be sent of a row. */
export function mergeRow(row: PendingRowData = {}, change: PendingRowData): PendingRowData {
  const named = Object.entries(change).filter(([, value]) => value !== undefined);
  const merged: PendingRowData = { ...row, ...Object.fromEntries(named) };
  if (change.checklistOperations) {
    // Only the last operation on each item counts.
    merged.checklistOperations = [...(row.checklistOperations ?? []), ...change.checklistOperations].filter(
      ({ value }, index, all) => !all.slice(index + 1).some((later) => later.value === value),
    );
  }
  return merged;
}

/** What is left to send after a request has succeeded. */
export const withoutSentAnswers = ({
  attempt,
  refusal: _refusal,
  ...row
}: PendingRowData): PendingRowData => ({
  ...row,
  ...withoutAnswers(row, attempt?.sent ?? {}),
});

/**
 * Whether somebody else has ticked further items, and none of these stands: they have never arrived. Without a further one,
 * they may have been unticked.
 */
function areBesideOthers({ sent, held }: Attempt<Answers, string>, now: HeldRow): boolean {
  const { value, notes, checklistOperations = [] } = sent;
  // A version or the texts, both a list in JSON: of its entries, only the ticks are such a list again.
  const before = parseChecklist(held).flatMap((text) => parseChecklist(String(text)));
  const checked = parseChecklist(now.value);
  const isMissing = ({ op, value: item }: IChecklistOperationInput) =>
    op === IChecklistOperation.Add && !checked.includes(item);
  return (
    (value ?? notes) === undefined &&
    checked.some((item) => !before.includes(item)) &&
    checklistOperations.every(isMissing)
  );
}

/**
 * What is left to send of a row's answers after a request that may have been lost. If one of them doesn't stand, and the
 * row was changed since, nobody can know whether the others have seen it: the row gets a `refusal`, which shows what the
 * others wrote, and must not be sent before the person has decided.
 */
export function withoutArrivedAnswers(
  { attempt, refusal: _refusal, ...row }: PendingRowData,
  now: HeldRow,
): PendingRowData {
  if (!attempt || [now.version, getTexts(now)].includes(attempt.held)) return { ...row, attempt };
  const left = { ...row, ...getMissing(row, now) };
  if (!hasAnswer(left) || !hasAnswer(getMissing(attempt.sent, now))) return left;
  if (areBesideOthers(attempt, now)) return left;
  const theirs = [
    left.value !== undefined && now.value && showAnswer(left, now.value),
    left.notes !== undefined && now.notes,
  ].filter(Boolean);
  const changed = i18n.t("procedures-details::formError.changedMeanwhile");
  return { ...left, attempt, refusal: [changed, ...theirs].join("\n") };
}

const getTexts = ({ value, notes }: HeldRow) => JSON.stringify([value, notes]);

/**
 * Before the person's own change of the row's files leaves: it must not pass for somebody else's, even if its answer is
 * lost. Nobody has seen an answer that hasn't arrived by now, so only other texts tell of a colleague.
 */
export const allowOwnFiles = (row: PendingRowData, now: HeldRow): PendingRowData =>
  row.attempt?.held === now.version ? { ...row, attempt: { ...row.attempt, held: getTexts(now) } } : row;
