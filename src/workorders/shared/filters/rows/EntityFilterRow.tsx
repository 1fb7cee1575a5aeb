/*
 * Shows the chosen assets, locations or parts in a row, and lets them be changed on a picker
 * screen pushed from it. The Selection is turned into picker ids on the way out and back into a
 * Selection when the picker reports, which then goes to onChange. The row keeps no state: it shows
 * a new choice once its parent passes it down.
 */
import { equal } from "@wry/equality";
import { useTexts } from "#/i18n/entityLabels";
import { getAssetListPicker } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import { getPartListPicker } from "#/layouts/parts";
import { navigation } from "#/platform/navigation/navigation";
import { MultiListPickerStandardOptions } from "#/ui/pickers/pickedValues";
import { FilterPickerRow } from "#/workorders/shared/filters/rows/FilterPickerRow";
import { ALL, makeSelection, NONE, type Selection } from "#/workorders/shared/filters/filterSelections";
import { getWorkOrderFilterLabels } from "#/workorders/shared/filters/getWorkOrderFilterLabels";

const { ALL: ALL_ID, NONE: NONE_ID } = MultiListPickerStandardOptions;

/**
 * A further kind also needs an entry in getWorkOrderFilterLabels, as both are looked up by the
 * same key.
 */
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
  const { i18n, labels } = useTexts();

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

/** What an entity picker shows as picked. */
function getPickedIds(selection: Selection): number[] {
  if (selection.all) return [ALL_ID];
  // With 4 and 7 chosen, the keys "4" and "7" become the numbers that the picker expects.
  return selection.none ? [NONE_ID] : Object.keys(selection).map(Number);
}

/** What an entity picker gave back. */
function getSelectionFromPicked(picked: readonly { id: number }[]): Selection {
  const ids = picked.map(({ id }) => id);
  // An empty pick removes the filter; it doesn't mean none, which needs NONE_ID.
  if (ids.length === 0 || ids.includes(ALL_ID)) return ALL;
  return ids.includes(NONE_ID) ? NONE : makeSelection(ids);
}
