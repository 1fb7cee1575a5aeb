import type { ApolloCache } from "@apollo/client";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { addToWorkOrderList } from "#/workorders/shared/data/list/addToWorkOrderList";
import type { CachedList } from "#/workorders/shared/data/list/changeCachedList";
import { isListedLater } from "#/workorders/shared/data/list/isListedLater";
import type { IWorkOrderUpsertedSubscription } from "#/workorders/shared/data/list/WorkOrderUpsertedSubscription.generated";

type UpsertedWorkOrder = NonNullable<
  NonNullable<IWorkOrderUpsertedSubscription["workOrderUpserted"]>["workOrder"]
>;

/**
 * Puts a work order that somebody made or changed into the unfiltered to-do list, if it belongs there. Rows that the list already
 * holds change by themselves.
 */
export function addUpsertedWorkOrder(
  cache: ApolloCache,
  workOrder: UpsertedWorkOrder,
  list: CachedList,
): void {
  const { status, archivedAt, isUnreadForMe } = workOrder;
  if (status === IWorkOrderStatus.Done || archivedAt || isListedLater(workOrder)) return;
  // Where the list has further pages, a work order that isn't new to the person may belong to one of them.
  addToWorkOrderList(cache, workOrder, list, ({ hasMore }) => !hasMore || isUnreadForMe);
}
