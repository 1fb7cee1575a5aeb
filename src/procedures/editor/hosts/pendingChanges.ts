import { equal } from "@wry/equality";
import type { IFormRowInput } from "#/data/schema.generated";
import type { FormItem, FormTemplateForm } from "#/data/store/formTemplateForm";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import type { FormSavingStateEntry } from "#/procedures/editor/editorProps";
import { getLabelledChoices } from "#/procedures/shared/choices";
import { type SavedRow, toFormItem } from "#/procedures/shared/formItems";
import { mergeChanges } from "#/ui/entities/mergeChanges";

/** What a section holds: a field, or the title or the description. */
export type SectionValues = Partial<FormItem> & { title?: string; description?: string };

/** The unsaved changes of one section. Only the latest ones heed their answer. */
export interface PendingEntry extends FormSavingStateEntry {
  /** None while the section is being removed: until that has worked, it shows what was last sent. */
  changes?: SectionValues;
  /** What the person saw before they changed it. */
  base?: SectionValues;
  /** What was last sent. It may have arrived although no answer has. */
  sent?: SectionValues;
  /** Of a new field: the rows that the service had before. */
  rowIds?: readonly number[];
}

/** What a live editor shows on top of the saved procedure. */
export interface PendingChanges {
  entries: Partial<Record<string, PendingEntry>>;
  /** Those that aren't saved yet, in the order in which they were added. */
  newItems: FormItem[];
  /** By row id. Thus a field that was added here keeps its key once it is saved. */
  localIds: Partial<Record<number, string>>;
  /** Those that have no answer yet. */
  moves: readonly Move[];
}

/** As the service has it. */
type SavedForm = FormTemplateForm & { formItems: readonly FormItem[] };

export const toSavedItems = (rows: readonly SavedRow[], localIds: PendingChanges["localIds"]): FormItem[] =>
  rows.map((row) => ({
    ...toFormItem(row, localIds[row.id] ?? `api:${row.id}`),
    id: row.id,
    label: row.label.trim(),
  }));

const withChanges = (items: readonly FormItem[], entries: PendingChanges["entries"]): FormItem[] =>
  items.map((item) => {
    const { sent, changes = sent } = entries[item.localId] ?? {};
    return changes ? { ...item, ...changes } : item;
  });

/** Only what was changed is sent. */
export const toChangedRow = ({
  type,
  label,
  isDateAndTime,
  choices,
  attachment,
  meter,
}: Partial<FormItem>): IFormRowInput => ({
  type,
  label,
  isDateAndTime,
  choices: getLabelledChoices(choices),
  attachment: attachment && formatAttachmentForMutation(attachment),
  meterId: meter && meter.id,
});

const getOptions = ({ choices }: SectionValues) => getLabelledChoices(choices)?.map(({ label }) => label);

/**
 * What the person has changed, without what they have changed back. The service takes a field's options only as a whole:
 * what others have made of those that it has by now (`stored`) stays.
 */
export function mergeEntry(
  { changes = {}, base = {}, sent }: PendingEntry,
  stored = changes.choices,
): SectionValues {
  const theirs = { choices: stored };
  // What has arrived would change nothing if it were sent again.
  const sentAgain = mergeChanges<SectionValues>(base, sent ?? {}, theirs);
  const hasArrived = equal(getOptions(sentAgain), getOptions(theirs));
  const seen = sent ? { choices: hasArrived ? sent.choices : base.choices } : base;
  return mergeChanges<SectionValues>(seen, changes, theirs);
}

/** What the editor shows. */
export const withPending = ({ entries, newItems }: PendingChanges, saved: SavedForm) => ({
  ...saved,
  ...entries.title?.changes,
  ...entries.description?.changes,
  formItems: withChanges([...saved.formItems, ...newItems], entries),
});

/** Not where fields were merely added, nor for what has arrived although no answer has, or what others have removed. */
export const hasUnsaved = (pending: PendingChanges, saved: SavedForm): boolean =>
  !equal(withPending(pending, saved), withPending({ ...pending, entries: {} }, saved));

/** Where the row went, by what its mover saw: others may add and remove rows meanwhile. */
export interface Move {
  id: number;
  /** The rows below its new place, the next one first. */
  below: readonly number[];
}

/** The service wants the index of the row in front of which the moved one goes, counted before the move. */
export function getMoveIndex(rows: readonly { id: number }[], { below }: Move): number {
  const next = below.find((id) => rows.some((row) => row.id === id));
  return next === undefined ? rows.length : rows.findIndex(({ id }) => id === next);
}

export function withMove<Row extends { id: number }>(rows: readonly Row[], move: Move): Row[] {
  const others = rows.filter(({ id }) => id !== move.id);
  const index = getMoveIndex(others, move);
  return [...others.slice(0, index), ...rows.filter(({ id }) => id === move.id), ...others.slice(index)];
}
