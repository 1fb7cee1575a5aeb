import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetDetailsMoreQueryDocument } from "#/equipment/shared/data/AssetDetailsMoreQuery.generated";
import {
  AssetDetailsQueryDocument,
  type IAssetDetailsQuery,
} from "#/equipment/shared/data/AssetDetailsQuery.generated";
import { FIRST_WORK_ORDERS } from "#/workorders/shared/rows/workOrderPages";

export type DetailedAsset = NonNullable<IAssetDetailsQuery["asset"]>;

const useMore = makeMoreFactory(AssetDetailsMoreQueryDocument, ZL_PAGINATION_LIMIT.NORMAL)(
  "asset",
  "workOrders",
);

/** The edit uses "cache-first": it opens at once, and leaves further pages of work orders alone. */
export const useAssetDetailsQuery = (id: number, fetchPolicy?: "cache-first") =>
  useMore(
    useZLQuery(AssetDetailsQueryDocument, { variables: { id, pagination: FIRST_WORK_ORDERS }, fetchPolicy }),
    "onFetchMoreWorkOrders",
  );
