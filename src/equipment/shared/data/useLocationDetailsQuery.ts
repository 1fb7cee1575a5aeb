import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { LocationDetailsMoreQueryDocument } from "#/equipment/shared/data/LocationDetailsMoreQuery.generated";
import {
  LocationDetailsQueryDocument,
  type ILocationDetailsQuery,
} from "#/equipment/shared/data/LocationDetailsQuery.generated";
import { FIRST_WORK_ORDERS } from "#/workorders/shared/rows/workOrderPages";

export type DetailedLocation = NonNullable<ILocationDetailsQuery["location"]>;

const useMore = makeMoreFactory(LocationDetailsMoreQueryDocument, ZL_PAGINATION_LIMIT.NORMAL, {
  pageVariable: "workOrdersPagination",
})("location", "workOrders");

/** The edit uses "cache-first": it opens at once, and leaves further pages of work orders alone. */
export const useLocationDetailsQuery = (id: number, fetchPolicy?: "cache-first") =>
  useMore(
    useZLQuery(LocationDetailsQueryDocument, {
      variables: { id, workOrdersPagination: FIRST_WORK_ORDERS },
      fetchPolicy,
    }),
    "onFetchMoreWorkOrders",
  );
