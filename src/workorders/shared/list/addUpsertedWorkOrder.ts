import type { ApolloCache } from "@apollo/client";
import { isFuture } from "date-fns";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { needsService } from "#/workorders/shared/filters/needsService";
import { addToWorkOrderList } from "#/workorders/shared/list/addToWorkOrderList";
import type { CachedList } from "#/workorders/shared/list/changeCachedList";
import type { IWorkOrderUpsertedSubscription } from "#/workorders/shared/list/WorkOrderUpsertedSubscription.generated";

export type UpsertedWorkOrder = NonNullable<
  NonNullable<IWorkOrderUpsertedSubscription["workOrderUpserted"]>["workOrder"]
>;

/**
 * Puts a work order that somebody made or changed into the to-do list, if it belongs there. Rows that the list already
 * holds change by themselves.
 */
export function addUpsertedWorkOrder(
  cache: ApolloCache,
  workOrder: UpsertedWorkOrder,
  list: CachedList,
): void {
  const { status, archivedAt, startDate, isUnreadForMe } = workOrder;
  // The service lists it from its start date on.
  const startsLater = !!startDate && isFuture(startDate);
  if (status === IWorkOrderStatus.Done || archivedAt || startsLater) return;
  if (needsService(list.variables.filters ?? {})) return;
  // Of a list that isn't whole, others belong to a later page.
  addToWorkOrderList(cache, workOrder, list, ({ hasMore }) => !hasMore || !!isUnreadForMe);
}
