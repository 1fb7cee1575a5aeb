import { useState } from "react";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetCreateSheetContainer } from "#/equipment/changes/AssetCreateSheetContainer";
import { AssetChildrenListQueryDocument } from "#/equipment/related/children/AssetChildrenListQuery.generated";
import { AssetMoreChildrenQueryDocument } from "#/equipment/related/children/AssetMoreChildrenQuery.generated";
import { EntityChildrenList } from "#/equipment/related/children/EntityChildrenList";
import { getAssetDetails } from "#/layouts/assets";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.asset.details.children"] & ComponentProps;

const useMore = makeMoreFactory(AssetMoreChildrenQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "asset",
  "children",
);

export function AssetChildrenScreen({ componentId, assetId }: Props) {
  const [showCreate, setShowCreate] = useState(false);
  const { data, onFetchMore, ...query } = useMore(
    useZLQuery(AssetChildrenListQueryDocument, {
      variables: { id: assetId, pagination: { limit: ZL_PAGINATION_LIMIT.BIG } },
      fetchPolicy: "cache-and-network",
    }),
  );
  const asset = data?.asset;
  return (
    <>
      <StandardQueryHandlerContainer componentId={componentId} {...query}>
        {() =>
          asset?.children && (
            <EntityChildrenList
              type="asset"
              parent={asset}
              rows={asset.children.data ?? []}
              onNavigateToDetails={(id) => void navigation.push(componentId, getAssetDetails(id))}
              onCreate={() => setShowCreate(true)}
              onShowMore={onFetchMore}
              onRefetch={query.refetch}
            />
          )
        }
      </StandardQueryHandlerContainer>
      <AssetCreateSheetContainer
        componentId={componentId}
        show={showCreate}
        parentId={assetId}
        locationId={asset?.location?.id}
        onClose={() => setShowCreate(false)}
        onRefetchParentQuery={query.refetch}
      />
    </>
  );
}
