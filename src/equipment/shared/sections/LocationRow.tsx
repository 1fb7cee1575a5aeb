import { getPlaceName, type Place } from "#/data/pickedEntities";
import { useTexts } from "#/i18n/entityLabels";
import { getLocationDetails } from "#/layouts/locations";
import type { ComponentLayout } from "#/platform/navigation/types";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  location: Place;
  onOpen: (layout: ComponentLayout) => void;
}

/** Where an asset stands or a part lies. */
export function LocationRow({ location, onOpen }: Props) {
  const { t, labels } = useTexts();
  return (
    <SectionRow
      label={labels.location}
      content={location.name}
      contentAccent
      subText={location.parent ? t("parentEntity", { entityName: getPlaceName(location.parent) }) : undefined}
      onPress={() => onOpen(getLocationDetails(location.id))}
    />
  );
}
