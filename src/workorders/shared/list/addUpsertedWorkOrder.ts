import type { ApolloCache } from "@apollo/client";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { type CachedList, changeCachedList } from "#/workorders/shared/list/changeCachedList";
import { needsService } from "#/workorders/shared/filters/needsService";
import { UnreadForSortingFragmentDoc } from "#/workorders/shared/list/UnreadForSorting.generated";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/list/WorkOrderListWorkOrder.generated";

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
  const rowId = cache.identify({ __typename: "WorkOrder", id });
  if (!rowId) return;
  // In one step: without its mark the new row is incomplete, and the list would be fetched anew.
  cache.batch({
    update() {
      let isAdded = false;
      changeCachedList(cache, list, (page) => {
        // Of a list that isn't whole, others belong to a later page.
        const isOfLaterPage = page.hasMore && !isUnreadForMe;
        if (isOfLaterPage || page.data.some(({ __ref }) => __ref === rowId)) return page;
        isAdded = true;
        return { ...page, data: [{ __ref: rowId }, ...page.data] };
      });
      // A listed row keeps its mark, and with it its place, when it is read.
      if (!isAdded) return;
      const data = { __typename: "WorkOrder", isUnreadForSorting } as const;
      cache.writeFragment({ id: rowId, fragment: UnreadForSortingFragmentDoc, data });
    },
  });
}
