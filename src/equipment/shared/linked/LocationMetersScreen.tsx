import { DetailsMeterList } from "#/equipment/shared/linked/DetailsMeterList";
import { LocationDetailsMetersQueryDocument } from "#/equipment/shared/linked/LocationDetailsMetersQuery.generated";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { PropsOf } from "#/layouts/screens";

type Props = PropsOf<"screens.location.details.meters">;

const useMeters = makeLinkedQuery(
  LocationDetailsMetersQueryDocument,
  ["location", "meters"],
  ({ location }) => location?.meters?.data,
);

export function LocationMetersScreen({ componentId, locationId }: Props) {
  return <DetailsMeterList {...useMeters(componentId, locationId)} />;
}
