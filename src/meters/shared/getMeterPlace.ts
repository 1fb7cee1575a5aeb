import { getPlaceName, type PickedMeter } from "#/data/pickedEntities";

/** What the meter belongs to. Many assets have a meter of the same name, and many locations such an asset. */
export const getMeterPlace = ({ asset, location }: Pick<PickedMeter, "asset" | "location">): string =>
  getPlaceName(asset, location);
