import type { ApolloCache } from "@apollo/client";
import { updateCachedLists } from "#/data/graphql/cachedLists";

interface Entity {
  __typename?: string;
  id: number;
  name: string;
  archivedAt?: string | null;
}

/**
 * After a create, copy, delete or restore: the organization's lists of `field` lose the entity, or gain it where their
 * search finds its name.
 */
export function updateSearchedLists<Filters extends { searchQuery?: string | null }>(
  cache: ApolloCache,
  entity: Entity | null | undefined,
  {
    organizationId,
    field,
    fits = () => true,
  }: { organizationId?: number; field: string; fits?: (filters: Partial<Filters>) => boolean },
): void {
  if (!entity || organizationId === undefined) return;
  updateCachedLists<{ filters: Partial<Filters> }>(cache, entity, {
    owner: { __typename: "Organization", id: organizationId },
    field,
    belongs: ({ filters = {} }) =>
      entity.name.toLocaleLowerCase().includes(filters.searchQuery?.trim().toLocaleLowerCase() ?? "") &&
      fits(filters),
  });
}
