import { useEffect } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IAssetListQueryVariables,
  AssetListQueryDocument,
} from "#/equipment/shared/AssetListQuery.generated";

/** Under these the cache holds the list that was shown last; absent before the first one. */
export let assetListLastVariables: IAssetListQueryVariables | undefined;

export function useAssetListQuery(variables: IAssetListQueryVariables) {
  useEffect(() => {
    assetListLastVariables = variables;
  }, [variables]);
  return useZLQuery(AssetListQueryDocument, { variables });
}
