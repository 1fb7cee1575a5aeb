import { AssetDetailsPartsQueryDocument } from "#/equipment/shared/linked/AssetDetailsPartsQuery.generated";
import { DetailsPartList } from "#/equipment/shared/linked/DetailsPartList";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { PropsOf } from "#/layouts/screens";

const useParts = makeLinkedQuery(
  AssetDetailsPartsQueryDocument,
  ["asset", "parts"],
  ({ asset }) => asset?.parts?.data,
);

export function AssetPartsScreen({ componentId, assetId }: PropsOf<"screens.asset.details.parts">) {
  return <DetailsPartList {...useParts(componentId, assetId)} />;
}
