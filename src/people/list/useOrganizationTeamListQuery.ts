import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { ITeamsQueryFilters } from "#/data/schema.generated";
import { OrganizationTeamListQueryDocument } from "#/people/teams/data/OrganizationTeamListQuery.generated";

export function useOrganizationTeamListQuery(filters: ITeamsQueryFilters, { skip }: { skip: boolean }) {
  const query = useZLQuery(OrganizationTeamListQueryDocument, { variables: { filters }, skip });
  // While a search is under way, the former rows stay.
  const shown = query.data ?? (query.loading ? query.previousData : undefined);
  const page = shown?.me?.organization?.teams2;
  return { ...query, teams: page ? (page.data ?? []) : undefined };
}
