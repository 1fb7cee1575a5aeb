/*
 * Lists the options of a filter, led by entries for all and none where the rules offer them. A
 * press hands the current selection, the pressed value and the rules to chooseOption, and the
 * result goes to onChange; nothing is kept here.
 */
import { type ChoiceRules, chooseOption } from "#/workorders/shared/filters/chooseOption";
import { FilterOptionRow } from "#/workorders/shared/filters/rows/FilterOptionRow";
import type { Selection } from "#/workorders/shared/filters/filterSelections";

export interface FilterOption {
  /**
   * Serves as React key and as key in the Selection, where 5 is looked up as "5". Must be unique
   * in the list, and not "all" or "none" where those are offered.
   */
  value: string | number;
  label: string;
  /** For the summary of the choice. */
  shortLabel?: string;
  /** Offered only if it was chosen before. */
  isDeleted?: boolean;
}

interface FilterOptionListProps extends ChoiceRules {
  options: readonly FilterOption[];
  selectedOptions: Selection;
  allName: string;
  noneName: string;
  onChange: (selection: Selection) => void;
}

export const FilterOptionList = ({
  options,
  selectedOptions,
  allName,
  noneName,
  onChange,
  ...rules
}: FilterOptionListProps) =>
  [
    ...(rules.hasAllOption ? [{ value: "all", label: allName }] : []),
    ...(rules.hasNoneOption ? [{ value: "none", label: noneName }] : []),
    ...options,
  ].map(({ value, label }) => (
    <FilterOptionRow
      key={value}
      label={label}
      isSelected={!!selectedOptions[value]}
      type={rules.isSingleSelect ? "CHECKMARK" : "CHECKBOX"}
      onPress={() => onChange(chooseOption(selectedOptions, value, rules))}
    />
  ));
