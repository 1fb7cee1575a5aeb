import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { VendorDetailsMoreQueryDocument } from "#/people/vendors/details/VendorDetailsMoreQuery.generated";
import {
  type IVendorDetailsQuery,
  VendorDetailsQueryDocument,
} from "#/people/vendors/details/VendorDetailsQuery.generated";

export type DetailedVendor = NonNullable<IVendorDetailsQuery["vendor"]>;

const pagination = { cursor: "", limit: ZL_PAGINATION_LIMIT.VERY_SMALL };
const useMore = makeMoreFactory(VendorDetailsMoreQueryDocument, ZL_PAGINATION_LIMIT.NORMAL)(
  "vendor",
  "workOrders",
);

export const useVendorDetailsQuery = (id: number) =>
  useMore(useZLQuery(VendorDetailsQueryDocument, { variables: { id, pagination } }));
