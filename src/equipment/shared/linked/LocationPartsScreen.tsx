import { LocationDetailsPartsQueryDocument } from "#/equipment/shared/linked/LocationDetailsPartsQuery.generated";
import { DetailsPartList } from "#/equipment/shared/linked/DetailsPartList";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.location.details.parts"] & ComponentProps;

const useParts = makeLinkedQuery(
  LocationDetailsPartsQueryDocument,
  ["location", "parts"],
  ({ location }) => location?.parts?.data,
);

export function LocationPartsScreen({ componentId, locationId }: Props) {
  return <DetailsPartList {...useParts(componentId, locationId)} />;
}
