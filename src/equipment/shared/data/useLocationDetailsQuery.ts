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

/** The details and the edit ask the same, so that the edit opens at once. */
export const useLocationDetailsQuery = (id: number) =>
  useMore(
    useZLQuery(LocationDetailsQueryDocument, { variables: { id, workOrdersPagination: FIRST_WORK_ORDERS } }),
    "onFetchMoreWorkOrders",
  );
