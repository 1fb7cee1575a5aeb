import type { ApolloCache } from "@apollo/client";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { type CachedList, changeCachedList } from "#/workorders/shared/changeCachedList";
import { needsService } from "#/workorders/shared/needsService";
import { UnreadForSortingFragmentDoc } from "#/workorders/shared/UnreadForSorting.generated";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/WorkOrderListWorkOrder.generated";

/**
 * Puts a work order that somebody made or changed into the to-do list, if it belongs there. Rows that the list already
 * holds change by themselves.
 */
export function addUpsertedWorkOrder(
  cache: ApolloCache,
  workOrder: IWorkOrderListWorkOrderFragment,
  list: CachedList,
): void {
  const { id, status, archivedAt, isUnreadForMe, isUnreadForSorting } = workOrder;
  if (status === IWorkOrderStatus.Done || archivedAt || needsService(list.variables.filters ?? {})) return;
  const row = cache.writeFragment({
    id: cache.identify({ __typename: "WorkOrder", id }),
    fragment: UnreadForSortingFragmentDoc,
    data: { __typename: "WorkOrder", isUnreadForSorting },
  });
  if (!row) return;
  changeCachedList(cache, list, (page) => {
    // Of a list that isn't whole, others belong to a later page.
    const isOfLaterPage = page.hasMore && !isUnreadForMe;
    if (isOfLaterPage || page.data.some(({ __ref }) => __ref === row.__ref)) return page;
    return { ...page, data: [row, ...page.data] };
  });
}
