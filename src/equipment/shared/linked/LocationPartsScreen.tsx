import { LocationDetailsPartsQueryDocument } from "#/equipment/shared/linked/LocationDetailsPartsQuery.generated";
import { DetailsPartList } from "#/equipment/shared/linked/DetailsPartList";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { PropsOf } from "#/layouts/screens";

const useParts = makeLinkedQuery(
  LocationDetailsPartsQueryDocument,
  ["location", "parts"],
  ({ location }) => location?.parts?.data,
);

export function LocationPartsScreen({ componentId, locationId }: PropsOf<"screens.location.details.parts">) {
  return <DetailsPartList {...useParts(componentId, locationId)} />;
}
