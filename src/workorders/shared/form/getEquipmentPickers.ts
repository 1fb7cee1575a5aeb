import type { PickedAsset, PickedLocation } from "#/data/pickedEntities";
import { getAssetListPicker } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import { navigation } from "#/platform/navigation/navigation";

interface Equipment {
  location?: PickedLocation | null;
  asset?: PickedAsset | null;
}

/** Opens the pickers of a form's location and asset, and keeps the two in step. */
export function getEquipmentPickers(
  componentId: string,
  { location, asset }: Equipment,
  onChange: (changes: Equipment) => void,
) {
  const common = { backToComponentId: componentId, backButton: " ", singleOnly: true };
  return {
    onGoToLocationPick: () =>
      void navigation.push(
        componentId,
        getLocationListPicker({
          ...common,
          pickedValues: location ? [location] : [],
          onPick: ([picked = null]) =>
            onChange(picked?.id === location?.id ? { location: picked } : { location: picked, asset: null }),
        }),
      ),
    onGoToAssetPick: () =>
      void navigation.push(
        componentId,
        getAssetListPicker({
          ...common,
          pickedValues: asset ? [asset] : [],
          prioritizeLocation: location,
          onPick: ([picked]) =>
            onChange(picked ? { asset: picked, location: picked.location ?? null } : { asset: null }),
        }),
      ),
  };
}
