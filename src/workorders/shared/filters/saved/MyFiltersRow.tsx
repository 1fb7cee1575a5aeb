import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { Touchable } from "#/ui/controls/Touchable";
import { FilterRowHeader } from "#/workorders/shared/filters/rows/FilterRowHeader";
import { filterRowStyle } from "#/workorders/shared/filters/rows/filterRowStyle";

interface Props {
  selectedFiltersLabel: string;
  onGoToSavedFilterListPicker: () => void;
}

export function MyFiltersRow({ selectedFiltersLabel, onGoToSavedFilterListPicker }: Props) {
  const { t } = useTranslation();
  return (
    <Touchable underlayColor={Colors.lightGray} style={filterRowStyle} onPress={onGoToSavedFilterListPicker}>
      <FilterRowHeader
        title={t("work-orders-list-filters::myFilters")}
        value={selectedFiltersLabel}
        icon="details"
      />
    </Touchable>
  );
}
