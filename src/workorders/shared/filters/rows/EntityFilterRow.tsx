import { equal } from "@wry/equality";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getAssetListPicker } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import { getPartListPicker } from "#/layouts/parts";
import { navigation } from "#/platform/navigation/navigation";
import { FilterPickerRow } from "#/workorders/shared/filters/rows/FilterPickerRow";
import { ALL, type Selection } from "#/workorders/shared/filters/filterSelections";
import { getWorkOrderFilterLabels } from "#/workorders/shared/filters/getWorkOrderFilterLabels";
import { getPickedIds, getSelectionFromPicked } from "#/workorders/shared/filters/pickedEntities";

const getPicker = { asset: getAssetListPicker, location: getLocationListPicker, part: getPartListPicker };

interface Props {
  /** The screen that the row stands on. */
  componentId: string;
  kind: keyof typeof getPicker;
  selection?: Selection;
  onChange: (selection: Selection) => void;
}

/** A row that opens the picker of assets, locations or parts. */
export function EntityFilterRow({ componentId, kind, selection = ALL, onChange }: Props) {
  const { i18n } = useTranslation();
  const labels = useEntityLabels();

  const openPicker = () =>
    navigation.push(
      componentId,
      getPicker[kind]({
        pickedIds: getPickedIds(selection),
        backToComponentId: componentId,
        backButton: " ",
        hideCreateButton: true,
        hasAllOption: true,
        hasNoneOption: true,
        onPick: (picked) => onChange(getSelectionFromPicked(picked)),
      }),
    );

  return (
    <FilterPickerRow
      {...getWorkOrderFilterLabels(i18n, labels)[kind]}
      selectedOptions={selection}
      isNotDefaultSelection={!equal(selection, ALL)}
      onPick={() => void openPicker()}
    />
  );
}
