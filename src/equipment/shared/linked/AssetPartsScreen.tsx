import { AssetDetailsPartsQueryDocument } from "#/equipment/shared/linked/AssetDetailsPartsQuery.generated";
import { DetailsPartList } from "#/equipment/shared/linked/DetailsPartList";
import { makeLinkedQuery } from "#/equipment/shared/linked/makeLinkedQuery";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.asset.details.parts"] & ComponentProps;

const useParts = makeLinkedQuery(
  AssetDetailsPartsQueryDocument,
  ["asset", "parts"],
  ({ asset }) => asset?.parts?.data,
);

export function AssetPartsScreen({ componentId, assetId }: Props) {
  return <DetailsPartList {...useParts(componentId, assetId)} />;
}
