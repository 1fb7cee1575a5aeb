import { IChecklistOperation, type IChecklistOperationInput } from "#/data/schema.generated";
import type { FillRowChange } from "#/procedures/shared/fillRowProps";

/** Anything but a list counts as nothing checked. */
export function parseChecklist(value: string | null | undefined): unknown[] {
  try {
    const list: unknown = JSON.parse(value || "[]");
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/** The list after changes to its items. A single value counts as a list of one. */
export function changeChecklist(
  value: string | null | undefined,
  operations: readonly IChecklistOperationInput[],
): string {
  const items = new Set(parseChecklist(`[${value || ""}]`).flat());
  for (const { op, value: item } of operations) {
    if (op === IChecklistOperation.Add) items.add(item);
    else items.delete(item);
  }
  return JSON.stringify([...items]);
}

export function toggleChoice(checked: readonly unknown[], checkValue: string): FillRowChange {
  const isChecked = checked.includes(checkValue);
  return {
    value: JSON.stringify(
      isChecked ? checked.filter((label) => label !== checkValue) : [...checked, checkValue],
    ),
    checklistChange: {
      checkValue,
      operation: isChecked ? IChecklistOperation.Remove : IChecklistOperation.Add,
    },
  };
}
