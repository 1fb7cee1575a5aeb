import type { FilterOption } from "#/workorders/shared/filters/rows/FilterOptionList";
import type { Selection } from "#/workorders/shared/filters/filterSelections";

interface OptionsSummary {
  options?: readonly FilterOption[];
  /** Up to this many choices are named; more are counted. */
  enumerationMax: number;
  allShortName: string;
  noneShortName: string;
  pluralName?: string;
}

/** What a closed row with options says of the choice. */
export function summarizeOptions(
  selection: Selection,
  { options = [], enumerationMax, allShortName, noneShortName, pluralName }: OptionsSummary,
): string {
  const keys = Object.keys(selection);
  if (selection.all) return allShortName;
  if (selection.none) return noneShortName;
  const names = options
    .filter(({ value }) => selection[value])
    .map(({ label, shortLabel }) => shortLabel ?? label);
  // Choices without a known name are counted too: people who have left, for instance, can still be filtered by.
  if (keys.length <= enumerationMax && names.length === keys.length) return names.join(", ");
  return pluralName && keys.length > 1 ? `${keys.length} ${pluralName}` : String(keys.length);
}

interface PickedSummary {
  name: string;
  pluralName?: string;
  allName: string;
  noneShortName: string;
}

/** The same for entities that are picked on another screen: their names aren't known here. */
export function summarizePicked(
  selection: Selection,
  { name, pluralName, allName, noneShortName }: PickedSummary,
): string {
  const count = Object.keys(selection).length;
  if (count === 0) return "";
  if (selection.all) return allName;
  if (selection.none) return noneShortName;
  return pluralName ? `${count} ${count === 1 ? name : pluralName}` : String(count);
}
