import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { LocationDetailsMoreQueryDocument } from "#/equipment/shared/data/LocationDetailsMoreQuery.generated";
import {
  LocationDetailsQueryDocument,
  type ILocationDetailsQuery,
  type ILocationDetailsQueryVariables,
} from "#/equipment/shared/data/LocationDetailsQuery.generated";

export type DetailedLocation = NonNullable<ILocationDetailsQuery["location"]>;

const useMore = makeMoreFactory(LocationDetailsMoreQueryDocument, ZL_PAGINATION_LIMIT.NORMAL, {
  pageVariable: "workOrdersPagination",
})("location", "workOrders");

export const useLocationDetailsQuery = (variables: ILocationDetailsQueryVariables) =>
  useMore(useZLQuery(LocationDetailsQueryDocument, { variables }), "onFetchMoreWorkOrders");
