import type { IFormRowInput } from "#/data/schema.generated";
import type { FormItem } from "#/data/store/formTemplateForm";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import type { FormSavingStateEntry } from "#/procedures/editor/editorProps";
import { moveItem } from "#/procedures/editor/reorder/moveItem";
import { getLabelledChoices } from "#/procedures/shared/choices";
import { type SavedRow, toFormItem } from "#/procedures/shared/formItems";

/** The unsaved changes of one section. Each change makes a new entry: an answer counts while its own still stands. */
export interface PendingEntry extends FormSavingStateEntry {
  /** Of the title or the description. */
  text?: string;
  changes?: Partial<FormItem>;
}

/** What a live editor lays over the saved procedure. */
export interface PendingChanges {
  entries: Partial<Record<string, PendingEntry>>;
  /** As they were added, until they are saved. */
  newItems: FormItem[];
  /** By row id: a field that was added here keeps its key once it is saved. */
  localIds: Partial<Record<number, string>>;
}

export const toSavedItems = (rows: readonly SavedRow[], localIds: PendingChanges["localIds"]): FormItem[] =>
  rows.map((row) => ({
    ...toFormItem(row, localIds[row.id] ?? `api:${row.id}`),
    id: row.id,
    label: row.label.trim(),
  }));

export const withChanges = (items: readonly FormItem[], entries: PendingChanges["entries"]): FormItem[] =>
  items.map((item) => {
    const changes = entries[item.localId]?.changes;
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

/** The service wants the place in the order before the move, in front of which the row goes. */
export function planMove<Row extends SavedRow>(rows: readonly Row[], from: number, dropped: number) {
  const row = rows[from];
  if (!row) return undefined;
  // Fields that aren't saved yet stand below the rows, and the service knows no place among them.
  const to = Math.min(dropped, rows.length - 1);
  return { input: { row: { id: row.id }, index: from <= to ? to + 1 : to }, rows: moveItem(rows, from, to) };
}
