import { AssetDetailsContainer } from "#/equipment/assets/details/AssetDetailsContainer";
import { FIRST_WORK_ORDERS } from "#/workorders/shared/rows/workOrderPages";
import { useAssetDetailsQuery } from "#/equipment/shared/details/useAssetDetailsQuery";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.asset.details"] & ComponentProps;

export function AssetDetailsScreen({ componentId, assetId }: Props) {
  const { data, onFetchMoreWorkOrders, ...query } = useAssetDetailsQuery({
    id: assetId,
    pagination: FIRST_WORK_ORDERS,
  });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query} alwaysRefetchOnAppear>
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
