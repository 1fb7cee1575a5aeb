import type { Place } from "#/data/pickedEntities";
import { describeParent } from "#/i18n/describeParent";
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
      subText={describeParent(t, location.parent)}
      onPress={() => onOpen(getLocationDetails(location.id))}
    />
  );
}
