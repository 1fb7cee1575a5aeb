import { AssetDetailsContainer } from "#/equipment/assets/details/AssetDetailsContainer";
import { useAssetDetailsQuery } from "#/equipment/shared/data/useAssetDetailsQuery";
import type { PropsOf } from "#/layouts/screens";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function AssetDetailsScreen({ componentId, assetId }: PropsOf<"screens.asset.details">) {
  const { data, onFetchMoreWorkOrders, ...query } = useAssetDetailsQuery(assetId);
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.asset && (
          <AssetDetailsContainer
            componentId={componentId}
            asset={data.asset}
            onRefetch={query.refetch}
            onFetchMoreWorkOrders={onFetchMoreWorkOrders}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
