import type { ApolloCache } from "@apollo/client";
import { type CachedList, changeCachedList } from "#/workorders/shared/data/list/changeCachedList";
import { UnreadForSortingFragmentDoc } from "#/workorders/shared/data/list/UnreadForSorting.generated";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/data/list/WorkOrderListWorkOrder.generated";

/** Puts a cached work order on top of a list, unless the list holds it already or `belongs` says no. */
export function addToWorkOrderList(
  cache: ApolloCache,
  { id, isUnreadForSorting }: IWorkOrderListWorkOrderFragment,
  list: CachedList,
  belongs: (page: { hasMore?: boolean }) => boolean = () => true,
): void {
  const rowId = cache.identify({ __typename: "WorkOrder", id });
  if (!rowId) return;
  // In one step: as long as the new row lacks its mark it is incomplete, and the list would be fetched again.
  cache.batch({
    update() {
      let isAdded = false;
      changeCachedList(cache, list, (page) => {
        if (!belongs(page) || page.data.some(({ __ref }) => __ref === rowId)) return page;
        isAdded = true;
        return { ...page, data: [{ __ref: rowId }, ...page.data] };
      });
      const mark = { id: rowId, fragment: UnreadForSortingFragmentDoc };
      // A listed row keeps its mark, and with it its place, when it is read. One without is added once its list is there.
      if (!isAdded && cache.readFragment(mark)) return;
      cache.writeFragment({ ...mark, data: { __typename: "WorkOrder", isUnreadForSorting } });
    },
  });
}
