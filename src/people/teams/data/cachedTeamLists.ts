/*
 * Keeps an organization's cached `teams2` lists in step with a team that appears or disappears.
 * Adding has to test the filters of each list, whereas removing looks only for the team, so it
 * needs neither members nor name.
 */
import type { ApolloCache } from "@apollo/client";
import { addToCachedLists, removeFromCachedLists } from "#/data/graphql/cachedLists";
import type { ITeamsQueryFilters } from "#/data/schema.generated";
import { naturalSortString } from "#/ui/lists/sorting";

interface ListedTeam {
  id: number;
  name: string;
}

const getLists = (id: number) => ({ owner: { __typename: "Organization", id }, field: "teams2" });

interface Placement {
  organizationId: number;
  memberIds: readonly number[];
  /** Whether the team is placed by its name. Otherwise it goes first. */
  isSorted?: boolean;
}

/** Adds a team to each cached list whose member filters it matches. */
export function addToTeamLists(
  cache: ApolloCache,
  { id, name }: ListedTeam,
  { organizationId, memberIds, isSorted }: Placement,
): void {
  // `not` holds filters of the same shape, hence the recursion. For a team with members 4 and 7,
  // `{ user: 4 }` matches, `{ not: { user: 4 } }` doesn't, and empty filters match any team.
  const meets = ({ user, not }: ITeamsQueryFilters): boolean =>
    (!user || memberIds.includes(user)) && !(not && meets(not));
  addToCachedLists<{ filters: ITeamsQueryFilters }>(
    cache,
    { __typename: "Team", id },
    {
      ...getLists(organizationId),
      belongs: ({ filters }) => meets(filters ?? {}),
      goesBefore: (readRow) => !isSorted || naturalSortString(name, readRow<string>("name") ?? "") < 0,
    },
  );
}

export const removeFromTeamLists = (cache: ApolloCache, id: number, organizationId: number): void =>
  removeFromCachedLists(cache, { __typename: "Team", id }, getLists(organizationId));
