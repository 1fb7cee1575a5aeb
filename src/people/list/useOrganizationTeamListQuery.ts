import { useShownData } from "#/data/graphql/late/useShownData";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { ITeamsQueryFilters } from "#/data/schema.generated";
import { OrganizationTeamListQueryDocument } from "#/people/teams/data/OrganizationTeamListQuery.generated";

export function useOrganizationTeamListQuery(filters: ITeamsQueryFilters, { skip }: { skip: boolean }) {
  const query = useZLQuery(OrganizationTeamListQueryDocument, { variables: { filters }, skip });
  return { ...query, teams: useShownData(query)?.me?.organization?.teams2?.data };
}
