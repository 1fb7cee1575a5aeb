import { useZLQuery } from "#/data/graphql/useZLQuery";
import { VendorListQueryDocument } from "#/people/vendors/list/VendorListQuery.generated";

/** All vendors, the deleted ones among them. */
export const useVendorListQuery = () =>
  useZLQuery(VendorListQueryDocument, { fetchPolicy: "cache-and-network" });
