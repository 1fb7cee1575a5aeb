import { DetailsMeterList } from "#/equipment/shared/linked/DetailsMeterList";
import { LocationDetailsMetersQueryDocument } from "#/equipment/shared/linked/LocationDetailsMetersQuery.generated";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.location.details.meters"] & ComponentProps;

const useMeters = makeLinkedQuery(
  LocationDetailsMetersQueryDocument,
  ["location", "meters"],
  ({ location }) => location?.meters?.data,
);

export function LocationMetersScreen({ componentId, locationId }: Props) {
  return <DetailsMeterList {...useMeters(componentId, locationId)} />;
}
