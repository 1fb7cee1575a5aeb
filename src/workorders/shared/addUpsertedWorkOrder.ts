import { type IWorkOrderQueryFilters, IWorkOrderStatus } from "#/data/schema.generated";
import { needsService } from "#/workorders/shared/needsService";
import type { IWorkOrderListQuery } from "#/workorders/shared/WorkOrderListQuery.generated";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/WorkOrderListWorkOrder.generated";

/**
 * The to-do list with a work order that somebody made or changed, or nothing where the list stays as it is. Rows that
 * it already holds change by themselves.
 */
export function addUpsertedWorkOrder(
  { me }: IWorkOrderListQuery,
  workOrder: IWorkOrderListWorkOrderFragment,
  filters: IWorkOrderQueryFilters,
): IWorkOrderListQuery | undefined {
  if (!me?.organization?.workOrders) return undefined;
  const { organization } = me;
  const page = me.organization.workOrders;
  if (workOrder.status === IWorkOrderStatus.Done || workOrder.archivedAt) return undefined;
  if (page.data.some(({ id }) => id === workOrder.id)) return undefined;
  // Of a list that isn't whole, others belong to a later page.
  if (page.hasMore && !workOrder.isUnreadForMe) return undefined;
  if (needsService(filters)) return undefined;
  const workOrders = { ...page, data: [workOrder, ...page.data] };
  return { me: { ...me, organization: { ...organization, workOrders } } };
}
