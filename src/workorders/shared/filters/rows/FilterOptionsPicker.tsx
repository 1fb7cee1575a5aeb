import { type ReactNode, useState } from "react";
import { refetchShown } from "#/data/graphql/refetchShown";
import { useTranslation } from "#/i18n/i18n";
import { capitalizeFirstLetter } from "#/i18n/strings";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import type { ChoiceRules } from "#/workorders/shared/filters/chooseOption";
import { FilterExpandableRow } from "#/workorders/shared/filters/rows/FilterExpandableRow";
import { type FilterOption, FilterOptionList } from "#/workorders/shared/filters/rows/FilterOptionList";
import type { Selection } from "#/workorders/shared/filters/filterSelections";
import { summarizeOptions } from "#/workorders/shared/filters/summaries";

export interface FilterOptionsPickerProps extends ChoiceRules {
  name: string;
  /** For "3 Teams"; without it only the number is shown. */
  pluralName?: string;
  /** Absent while they aren't loaded. */
  options?: readonly FilterOption[];
  selectedOptions?: Selection;
  enumerationMax?: number;
  allShortName?: string;
  noneShortName?: string;
  /** In the list. Without them it shows the short names. */
  allLongName?: string;
  noneLongName?: string;
  isNotDefaultSelection: boolean;
  readOnly?: boolean;
  /** Stands above the list. */
  filterHeader?: ReactNode;
  /** In place of the usual summary. */
  getShortName?: () => string;
  onChange: (selection: Selection) => void;
}

/** A row that sums up the choice, and opens to the list of options. */
export function FilterOptionsPicker({
  name,
  pluralName,
  options,
  selectedOptions = {},
  enumerationMax = 2,
  allShortName,
  noneShortName,
  allLongName,
  noneLongName,
  isNotDefaultSelection,
  readOnly = false,
  filterHeader,
  getShortName,
  onChange,
  ...rules
}: FilterOptionsPickerProps) {
  const { t } = useTranslation();
  const all = allShortName ?? t("common::filters.any");
  const none = noneShortName ?? t("common::none");
  // What was deleted is still offered to those who had chosen it. Texts, "all" and "none" are no ids.
  const [chosenIds] = useState(() => Object.keys(selectedOptions).map(Number).filter(Boolean));
  const offered = (options ?? []).filter(
    ({ value, isDeleted }) => !isDeleted || chosenIds.includes(Number(value)),
  );
  // Until the options are loaded, nobody knows which ids are missing.
  const missingIds = chosenIds.filter((id) => options?.length && !options.some(({ value }) => value === id));
  const missing = missingIds.map((value) => ({ value, label: capitalizeFirstLetter(t("common::unknown")) }));
  const summary = { options, enumerationMax, allShortName: all, noneShortName: none, pluralName };
  return (
    <FilterExpandableRow
      title={name}
      value={getShortName?.() || summarizeOptions(selectedOptions, summary)}
      isDefaultValue={!isNotDefaultSelection}
      renderChildren={
        readOnly
          ? undefined
          : () => (
              <>
                {filterHeader}
                <FilterOptionList
                  {...rules}
                  options={[...missing, ...offered]}
                  selectedOptions={selectedOptions}
                  allName={allLongName ?? all}
                  noneName={noneLongName ?? none}
                  onChange={onChange}
                />
                {!options && (
                  <LoadMoreFooter
                    hasMore
                    text={t("common::actions.retry")}
                    onFetchMore={() => refetchShown("WorkOrderFilterEntitiesQuery")}
                  />
                )}
              </>
            )
      }
    />
  );
}
