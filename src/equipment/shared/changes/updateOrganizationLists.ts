import type { ApolloCache } from "@apollo/client";
import { getOrganizationLists, addToCachedLists, removeFromCachedLists } from "#/data/graphql/cachedLists";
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
  const lists = getOrganizationLists(entity.__typename === "Asset" ? "assets2" : "locations2");
  const belongs = ({ filters }: Partial<ListArguments>) => isListed && fits(entity, filters);
  removeFromCachedLists(cache, entity, { ...lists, belongs });
  addToCachedLists(cache, entity, { ...lists, belongs });
}
