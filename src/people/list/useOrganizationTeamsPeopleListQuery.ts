import { useShownData } from "#/data/graphql/late/useShownData";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { ISortDirection, IUserSortableColumn } from "#/data/schema.generated";
import { OrganizationTeamsPeopleListQueryDocument } from "#/people/list/OrganizationTeamsPeopleListQuery.generated";

const limit = ZL_PAGINATION_LIMIT.NORMAL;
const useMore = makeMoreFactory(OrganizationTeamsPeopleListQueryDocument, limit)(
  "me",
  "organization",
  "users2",
);

const sorters = [IUserSortableColumn.Role, IUserSortableColumn.Name].map((column) => ({
  column,
  direction: ISortDirection.Asc,
}));

export function useOrganizationTeamsPeopleListQuery(searchQuery: string, { skip }: { skip: boolean }) {
  const variables = { pagination: { cursor: "", limit }, filters: { searchQuery }, sortBy: { sorters } };
  const query = useMore(useZLQuery(OrganizationTeamsPeopleListQueryDocument, { variables, skip }));
  return { ...query, users: useShownData(query)?.me?.organization?.users2?.data };
}

export type ListedUser = NonNullable<ReturnType<typeof useOrganizationTeamsPeopleListQuery>["users"]>[number];
