import type { ApolloCache } from "@apollo/client";
import { addToCachedLists } from "#/data/graphql/cachedLists";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";

/** After a create or a restore. A deleted vendor stays in the list, which hides it. */
export function addToVendorList(cache: ApolloCache, vendor: { id: number } | null | undefined): void {
  const id = getCurrentOrganizationId();
  if (!vendor || !id) return;
  addToCachedLists(
    cache,
    { __typename: "Vendor", id: vendor.id },
    { owner: { __typename: "Organization", id }, field: "vendors" },
  );
}
