import { AssetDetailsMetersQueryDocument } from "#/equipment/shared/linked/AssetDetailsMetersQuery.generated";
import { DetailsMeterList } from "#/equipment/shared/linked/DetailsMeterList";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { PropsOf } from "#/layouts/screens";

const useMeters = makeLinkedQuery(
  AssetDetailsMetersQueryDocument,
  ["asset", "meters"],
  ({ asset }) => asset?.meters?.data,
);

export function AssetMetersScreen({ componentId, assetId }: PropsOf<"screens.asset.details.meters">) {
  return <DetailsMeterList {...useMeters(componentId, assetId)} />;
}
