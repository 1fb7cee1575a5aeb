import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type ITeamDetailsQuery,
  TeamDetailsQueryDocument,
} from "#/people/teams/data/TeamDetailsQuery.generated";

export type DetailedTeam = NonNullable<ITeamDetailsQuery["team"]>;

/** Screens that are opened from the team's details use "cache-first", since the team is loaded already. */
export function useTeamDetailsQuery(id: number, fetchPolicy?: "cache-first") {
  const { data, loading, error, refetch } = useZLQuery(TeamDetailsQueryDocument, {
    variables: { id },
    fetchPolicy,
  });
  return { team: data?.team, loading, error, refetch };
}
