import { type ApolloCache, InMemoryCache, isReference, type Reference } from "@apollo/client";
import { modifyLists } from "#/data/graphql/late/lateAnswers";
import type { IWorkOrderListQueryVariables } from "#/workorders/shared/data/list/WorkOrderListQuery.generated";

export interface CachedList {
  organizationId: number;
  /** The cache keeps the list under them. */
  variables: IWorkOrderListQueryVariables;
}

/** As the cache holds it: the rows are references. */
interface Page {
  cursor?: string | null;
  hasMore?: boolean;
  data?: readonly Reference[];
}

/**
 * Changes a cached list without reading and writing its rows: that would take a phone a second for every thousand.
 * `getPage` gives what another query with these variables has fetched of the same list.
 */
export function changeCachedList(
  cache: ApolloCache,
  { organizationId, variables }: CachedList,
  change: (
    page: Page & { data: readonly Reference[] },
    getPage: (variables: IWorkOrderListQueryVariables) => Page | undefined,
  ) => Page,
): void {
  if (!(cache instanceof InMemoryCache)) return;
  const typename = "Organization";
  const id = cache.identify({ __typename: typename, id: organizationId });
  const listName = cache.policies.getStoreFieldName({ typename, fieldName: "workOrders", args: variables });
  modifyLists(cache, {
    id,
    field: "workOrders",
    change(page: Page | Reference, { storeFieldName, readField, toReference }) {
      if (storeFieldName !== listName || isReference(page) || !page.data) return page;
      const from = toReference(id ?? "");
      return change({ ...page, data: page.data }, (args) =>
        readField({ fieldName: "workOrders", args, from }),
      );
    },
  });
}
