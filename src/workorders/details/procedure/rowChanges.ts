import { IChecklistOperation } from "#/data/schema.generated";
import { quoteString } from "#/i18n/quotes";
import { parseChecklist } from "#/procedures/shared/checklist";
import type { FillRowChange } from "#/procedures/shared/fillRowProps";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** What is typed or chosen in a row. */
export const TEXTS = ["value", "notes"] as const;

type Texts = Pick<FillRowChange, (typeof TEXTS)[number]>;

export const getTexts = ({ value, notes }: Texts): Texts => ({
  ...(value !== undefined && { value }),
  ...(notes !== undefined && { notes }),
});

export function isChanged({ value, notes }: IWorkOrderFormRowFragment, texts: Texts): boolean {
  const stored = { value: value ?? "", notes: notes?.text ?? "" };
  return TEXTS.some((name) => texts[name] !== undefined && texts[name] !== stored[name]);
}

export const describeFailure = ({ label }: { label: string }, errorText = ""): string =>
  `Error updating ${quoteString(label)}: ${errorText}`;

/** The change, and before it the checklist's items that have failed: each by itself, as the list now shows it. */
export function withFailedItems(change: FillRowChange, failedItems: readonly string[] = []): FillRowChange[] {
  const { value, checklistChange } = change;
  const checked = parseChecklist(value);
  const others = failedItems.filter((item) => item !== checklistChange?.checkValue);
  const toOperation = (item: string) =>
    checked.includes(item) ? IChecklistOperation.Add : IChecklistOperation.Remove;
  return [
    ...others.map((item) => ({ value, checklistChange: { checkValue: item, operation: toOperation(item) } })),
    change,
  ];
}
