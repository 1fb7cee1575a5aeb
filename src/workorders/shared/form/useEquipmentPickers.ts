import { useState } from "react";
import type { PickedAsset, PickedLocation } from "#/data/pickedEntities";
import { getAssetListPicker } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import { navigation } from "#/platform/navigation/navigation";

interface Equipment {
  location?: PickedLocation | null;
  asset?: PickedAsset | null;
}

/** Opens the pickers of a form's location and asset, and keeps the two in step. `base` is what the form began with. */
export function useEquipmentPickers(
  componentId: string,
  { location, asset }: Equipment,
  onChange: (changes: Equipment) => void,
  base: Equipment = {},
) {
  /** Where it was before an asset was picked here, unless a location was picked since. */
  const [former, setFormer] = useState<PickedLocation | null>();
  const common = { backToComponentId: componentId, backButton: " ", singleOnly: true };
  return {
    onGoToLocationPick: () =>
      void navigation.push(
        componentId,
        getLocationListPicker({
          ...common,
          pickedValues: location ? [location] : [],
          onPick([picked = null]) {
            if (picked?.id === location?.id) return;
            setFormer(undefined);
            // After a slip, its asset is back, too. A replaced one stays away.
            const isBack = !asset && picked && picked.id === base.location?.id;
            // An imported asset may have no location yet: then the first one doesn't take it elsewhere.
            const kept = location ? null : (asset ?? null);
            onChange({ location: picked, asset: isBack ? base.asset : kept });
          },
        }),
      ),
    onGoToAssetPick: () =>
      void navigation.push(
        componentId,
        getAssetListPicker({
          ...common,
          pickedValues: asset ? [asset] : [],
          prioritizeLocation: location,
          onPick([picked]) {
            if (!asset || former === undefined) setFormer(location ?? null);
            onChange(picked ? { asset: picked, location: picked.location ?? null } : { asset: null });
          },
        }),
      ),
    /** A wrong one doesn't leave its place behind. */
    onResetAsset() {
      const isAtAsset = location?.id === asset?.location?.id;
      onChange({ asset: null, ...(former !== undefined && isAtAsset && { location: former }) });
    },
  };
}
