import type { ApolloCache } from "@apollo/client";
import { addToCachedLists, getOrganizationLists } from "#/data/graphql/cachedLists";

/** For a vendor that was created or restored. A deleted one stays in the cached list, but the screens don't show it. */
export function addToVendorList(cache: ApolloCache, vendor: { id: number } | null | undefined): void {
  if (vendor)
    addToCachedLists(cache, { __typename: "Vendor", id: vendor.id }, getOrganizationLists("vendors"));
}
