import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetChildrenListQueryDocument } from "#/equipment/children/AssetChildrenListQuery.generated";
import { AssetMoreChildrenQueryDocument } from "#/equipment/children/AssetMoreChildrenQuery.generated";
import { EntityChildrenContainer } from "#/equipment/children/EntityChildrenContainer";
import type { PropsOf } from "#/layouts/screens";

const useMore = makeMoreFactory(AssetMoreChildrenQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "asset",
  "children",
);

export function AssetChildrenScreen({ componentId, assetId }: PropsOf<"screens.asset.details.children">) {
  const { data, ...request } = useMore(
    useZLQuery(AssetChildrenListQueryDocument, {
      variables: { id: assetId, pagination: { limit: ZL_PAGINATION_LIMIT.BIG } },
    }),
  );
  return (
    <EntityChildrenContainer
      componentId={componentId}
      kind="asset"
      parentId={assetId}
      parent={data?.asset}
      request={request}
    />
  );
}
