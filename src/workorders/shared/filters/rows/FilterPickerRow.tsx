/*
 * Draws a filter row that sums up its choice and calls onPick when pressed; opening the other
 * screen is up to the caller. Read-only rows ignore the press and lose the chevron, but go on
 * showing the value.
 */
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { Touchable } from "#/ui/controls/Touchable";
import { FilterRowHeader } from "#/workorders/shared/filters/rows/FilterRowHeader";
import { filterRowStyle } from "#/workorders/shared/filters/rows/filterRowStyle";
import type { Selection } from "#/workorders/shared/filters/filterSelections";
import { summarizePicked } from "#/workorders/shared/filters/summaries";

interface Props {
  name: string;
  pluralName?: string;
  selectedOptions?: Selection;
  /**
   * Decided by the caller, since the row doesn't know which selection counts as the default.
   */
  isNotDefaultSelection: boolean;
  readOnly?: boolean;
  /** In place of the usual summary. */
  getShortName?: () => string;
  onPick?: () => void;
}

/** A row whose choice is made on another screen. */
export function FilterPickerRow({
  name,
  pluralName,
  selectedOptions = {},
  isNotDefaultSelection,
  readOnly = false,
  getShortName,
  onPick,
}: Props) {
  const { t } = useTranslation();
  const texts = {
    name,
    pluralName,
    allName: t("common::filters.all"),
    noneShortName: t("common::none"),
  };
  // Only null or undefined from getShortName brings in the usual summary: an empty text is kept
  // and leaves the value blank.
  return (
    <Touchable
      underlayColor={Colors.lightGray}
      style={filterRowStyle}
      onPress={readOnly ? undefined : onPick}
    >
      <FilterRowHeader
        title={name}
        value={getShortName?.() ?? summarizePicked(selectedOptions, texts)}
        isDefaultValue={!isNotDefaultSelection}
        icon={readOnly ? "none" : "details"}
      />
    </Touchable>
  );
}
