import type { ApolloClient } from "@apollo/client";

const TEAM_QUERIES = new Set<string | undefined>(["TeamDetailsQuery", "OrganizationTeamListQuery"]);

/** For a change of members whose answer doesn't name the teams. */
export function refetchShownTeams(apollo: ApolloClient): void {
  apollo
    .refetchQueries({ include: "active", onQueryUpdated: ({ queryName }) => TEAM_QUERIES.has(queryName) })
    .catch(() => {
      // The teams stay as they were until their next refresh.
    });
}
