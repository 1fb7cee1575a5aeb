import type { ApolloCache } from "@apollo/client";
import { type CachedList, changeCachedList } from "#/workorders/shared/data/list/changeCachedList";
import type { IWorkOrderListQueryVariables } from "#/workorders/shared/data/list/WorkOrderListQuery.generated";

/** Appends the page that was fetched with `variables` to the list. */
export function appendWorkOrderPage(
  cache: ApolloCache,
  list: CachedList,
  variables: IWorkOrderListQueryVariables,
): void {
  changeCachedList(cache, list, (page, getPage) => {
    const next = getPage(variables);
    if (!next) return page;
    // Rows that moved between two requests come twice.
    const held = new Set(page.data.map(({ __ref }) => __ref));
    const added = (next.data ?? []).filter(({ __ref }) => !held.has(__ref));
    return { ...next, data: [...page.data, ...added] };
  });
}
