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

/**
 * Adds the entity to the organization's cached lists whose filters it fits, and removes it from the others. One that is
 * no longer listed, because it was deleted, is removed from all.
 */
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
  // Only the service knows whether a search finds it.
  addToCachedLists<ListArguments>(cache, entity, {
    ...lists,
    belongs: ({ filters }) => isListed && fits(entity, filters) && !filters?.searchQuery,
  });
}
