import type { ApolloCache } from "@apollo/client";
import { addToCachedLists, removeFromCachedLists } from "#/data/graphql/cachedLists";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import type { IAssetQueryFilters } from "#/data/schema.generated";

/** An asset or a location, with where it stands. */
export interface PlacedEntity {
  __typename?: "Asset" | "Location";
  id: number;
  parentId?: number | null;
  location?: { id: number } | null;
}

interface ListArguments {
  filters: IAssetQueryFilters;
}

const fits = ({ parentId, location }: PlacedEntity, filters: IAssetQueryFilters = {}) =>
  !(filters.noChildren && parentId) &&
  (!filters.parentIds || filters.parentIds.includes(parentId ?? 0)) &&
  (!filters.locationId || filters.locationId === location?.id);

/** Puts it into the organization's lists that it fits, and takes it out of the others: out of all unless it `isListed`. */
export function updateOrganizationLists(
  cache: ApolloCache,
  entity: PlacedEntity,
  { isListed }: { isListed: boolean },
): void {
  const lists = {
    owner: { __typename: "Organization", id: getCurrentOrganizationId() ?? 0 },
    field: entity.__typename === "Asset" ? "assets2" : "locations2",
  };
  removeFromCachedLists<ListArguments>(cache, entity, {
    ...lists,
    belongs: ({ filters }) => isListed && fits(entity, filters),
  });
  // What a search finds, the service alone knows.
  addToCachedLists<ListArguments>(cache, entity, {
    ...lists,
    belongs: ({ filters }) => isListed && fits(entity, filters) && !filters?.searchQuery,
  });
}
