import { AssetDetailsMetersQueryDocument } from "#/equipment/shared/linked/AssetDetailsMetersQuery.generated";
import { DetailsMeterList } from "#/equipment/shared/linked/DetailsMeterList";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.asset.details.meters"] & ComponentProps;

const useMeters = makeLinkedQuery(
  AssetDetailsMetersQueryDocument,
  ["asset", "meters"],
  ({ asset }) => asset?.meters?.data,
);

export function AssetMetersScreen({ componentId, assetId }: Props) {
  return <DetailsMeterList {...useMeters(componentId, assetId)} />;
}
