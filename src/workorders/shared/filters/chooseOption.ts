import { ALL, makeSelection, NONE, type Selection } from "#/workorders/shared/filters/filterSelections";

export interface ChoiceRules {
  hasAllOption?: boolean;
  hasNoneOption?: boolean;
  isSingleSelect?: boolean;
}

/** The selection after a tap on an option. Where there is an "all" row, something is always chosen. */
export function chooseOption(
  selection: Selection,
  value: string | number,
  { hasAllOption, hasNoneOption, isSingleSelect }: ChoiceRules,
): Selection {
  if (value === "all") return selection.all && hasNoneOption ? NONE : ALL;
  if (value === "none") return selection.none && hasAllOption ? ALL : NONE;
  const { all: _all, none: _none, [value]: wasChosen, ...others } = selection;
  if (!wasChosen) return { ...(isSingleSelect ? {} : others), ...makeSelection([value]) };
  if (Object.keys(others).length > 0) return others;
  if (hasAllOption) return ALL;
  return hasNoneOption ? NONE : {};
}
