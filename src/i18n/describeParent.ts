import { getPlaceName, type Place } from "#/data/pickedEntities";
import type { Translate } from "#/i18n/Translate";

/** The line below a location or an asset that names all above it. */
export const describeParent = (t: Translate, parent: Place | null | undefined): string | undefined =>
  parent ? t("parentEntity", { entityName: getPlaceName(parent) }) : undefined;
