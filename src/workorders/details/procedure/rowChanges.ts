import type { PendingRowData } from "#/data/store/offlineData";
import { quoteString } from "#/i18n/quotes";
import type { FillRowChange, FillRowProps } from "#/procedures/shared/fillRowProps";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** What is typed or chosen in a row. */
export const TEXTS = ["value", "notes"] as const;

export type Texts = Pick<FillRowChange, (typeof TEXTS)[number]>;

export const getTexts = ({ value, notes }: Texts): Texts => ({
  ...(value !== undefined && { value }),
  ...(notes !== undefined && { notes }),
});

/** What is stored in place of these texts. */
export const getStoredTexts = ({ value, notes }: IWorkOrderFormRowFragment, texts: Texts): Texts => ({
  ...("value" in texts && { value: value ?? "" }),
  ...("notes" in texts && { notes: notes?.text ?? "" }),
});

export function isChanged(row: IWorkOrderFormRowFragment, change: Texts): boolean {
  const texts = getTexts(change);
  const stored = getStoredTexts(row, texts);
  return TEXTS.some((name) => texts[name] !== stored[name]);
}

export const describeFailure = ({ label }: { label: string }, errorText = ""): string =>
  `Error updating ${quoteString(label)}: ${errorText}`;

/** The checklist's items that have failed apart from the change: each by itself, as the list now shows it. */
export const getFailedItems = (
  { value, checklistChange }: FillRowChange,
  { checklistOperations = [] }: PendingRowData = {},
): FillRowChange[] =>
  checklistOperations.flatMap(({ op: operation, value: checkValue }) =>
    operation && checkValue && checkValue !== checklistChange?.checkValue
      ? { value, checklistChange: { checkValue, operation } }
      : [],
  );

/** The change as it is recorded offline. */
export const toPendingRow = (
  { type, label, meter }: FillRowProps["formItem"],
  { value, notes, checklistChange: item }: FillRowChange,
): PendingRowData => ({
  filledAt: new Date().toISOString(),
  cachedType: type,
  meterId: meter?.id,
  label,
  notes,
  ...(item ? { checklistOperations: [{ op: item.operation, value: item.checkValue }] } : { value }),
});
