import { useShownData } from "#/data/graphql/late/useShownData";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  AssetListQueryDocument,
  type IAssetListQueryVariables,
} from "#/equipment/shared/lists/AssetListQuery.generated";

const useMore = makeMoreFactory(AssetListQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "me",
  "organization",
  "assets",
);

export function useAssetListQuery(variables: IAssetListQueryVariables) {
  const query = useMore(useZLQuery(AssetListQueryDocument, { variables }));
  return { ...query, assets: useShownData(query)?.me?.organization?.assets?.data };
}
