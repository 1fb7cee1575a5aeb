import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetDetailsMoreQueryDocument } from "#/equipment/shared/data/AssetDetailsMoreQuery.generated";
import {
  AssetDetailsQueryDocument,
  type IAssetDetailsQuery,
  type IAssetDetailsQueryVariables,
} from "#/equipment/shared/data/AssetDetailsQuery.generated";

export type DetailedAsset = NonNullable<IAssetDetailsQuery["asset"]>;

const useMore = makeMoreFactory(AssetDetailsMoreQueryDocument, ZL_PAGINATION_LIMIT.NORMAL)(
  "asset",
  "workOrders",
);

export const useAssetDetailsQuery = (variables: IAssetDetailsQueryVariables) =>
  useMore(useZLQuery(AssetDetailsQueryDocument, { variables }), "onFetchMoreWorkOrders");
