import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { VendorDetailsMoreQueryDocument } from "#/people/vendors/details/VendorDetailsMoreQuery.generated";
import {
  type IVendorDetailsQuery,
  VendorDetailsQueryDocument,
} from "#/people/vendors/details/VendorDetailsQuery.generated";
import { FIRST_WORK_ORDERS } from "#/workorders/shared/rows/workOrderPages";

export type DetailedVendor = NonNullable<IVendorDetailsQuery["vendor"]>;

const useMore = makeMoreFactory(VendorDetailsMoreQueryDocument, ZL_PAGINATION_LIMIT.NORMAL)(
  "vendor",
  "workOrders",
);

export const useVendorDetailsQuery = (id: number) =>
  useMore(useZLQuery(VendorDetailsQueryDocument, { variables: { id, pagination: FIRST_WORK_ORDERS } }));
