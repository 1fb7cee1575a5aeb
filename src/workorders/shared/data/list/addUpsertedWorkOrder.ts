import type { ApolloCache } from "@apollo/client";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { persistor } from "#/data/store/store";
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
  const { status, archivedAt, assignees, isUnreadForMe } = workOrder;
  if (status === IWorkOrderStatus.Done || archivedAt || isListedLater(workOrder)) return;
  // The person's own come first, also those that they made on another device. Of others, one that isn't new to them may
  // belong to a further page.
  const comesFirst = isUnreadForMe || assignees.some(({ id }) => id === persistor.getPersonId());
  addToWorkOrderList(cache, workOrder, list, ({ hasMore }) => !hasMore || comesFirst);
}
