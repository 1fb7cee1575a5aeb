import { getPlaceName } from "#/data/pickedEntities";
import type { Translate } from "#/i18n/Translate";
import type { PickedPart } from "#/layouts/props/entities";

/** Where the part is kept: "At Warehouse (Shelf A-3)". Empty if it has neither location nor area. */
export function getPartLocation2(t: Translate, { location, area }: Pick<PickedPart, "location" | "area">) {
  const place = getPlaceName(location);
  if (place && area) return t("parts-list::atLocationArea", { locationName: place, area });
  const locationName = place || area;
  return locationName ? t("parts-list::atLocation", { locationName }) : "";
}
