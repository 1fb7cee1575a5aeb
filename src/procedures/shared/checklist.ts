import { IChecklistOperation } from "#/data/schema.generated";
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
