import type { ApolloCache } from "@apollo/client";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { needsService } from "#/workorders/shared/filters/needsService";
import { addToWorkOrderList } from "#/workorders/shared/list/addToWorkOrderList";
import type { CachedList } from "#/workorders/shared/list/changeCachedList";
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
  const { status, archivedAt, isUnreadForMe } = workOrder;
  if (status === IWorkOrderStatus.Done || archivedAt || needsService(list.variables.filters ?? {})) return;
  // Of a list that isn't whole, others belong to a later page.
  addToWorkOrderList(cache, workOrder, list, ({ hasMore }) => !hasMore || !!isUnreadForMe);
}
