import type { ApolloCache } from "@apollo/client";
import { addToCachedLists } from "#/data/graphql/cachedLists";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";

/** For a vendor that was created or restored. A deleted one stays in the cached list, but the screens don't show it. */
export function addToVendorList(cache: ApolloCache, vendor: { id: number } | null | undefined): void {
  const id = getCurrentOrganizationId();
  if (!vendor || !id) return;
  addToCachedLists(
    cache,
    { __typename: "Vendor", id: vendor.id },
    { owner: { __typename: "Organization", id }, field: "vendors" },
  );
}
