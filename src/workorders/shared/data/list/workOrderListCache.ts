import type { ApolloCache } from "@apollo/client";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { addToWorkOrderList } from "#/workorders/shared/data/list/addToWorkOrderList";
import { isListedLater } from "#/workorders/shared/data/list/isListedLater";
import type { IWorkOrderListQueryVariables } from "#/workorders/shared/data/list/WorkOrderListQuery.generated";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/data/list/WorkOrderListWorkOrder.generated";

/** The variables of the unfiltered lists on the screen. The cache keeps each list under them. */
const lastVariables: { todo?: IWorkOrderListQueryVariables; done?: IWorkOrderListQueryVariables } = {};

export function rememberListVariables(isTodoList: boolean, variables?: IWorkOrderListQueryVariables): void {
  lastVariables[isTodoList ? "todo" : "done"] = variables;
}

/** Puts a work order that was created or restored on top of the list for its status, unless it starts later. */
export function putIntoWorkOrderList(
  cache: ApolloCache,
  workOrder: IWorkOrderListWorkOrderFragment & { startDate?: string | null },
): void {
  if (isListedLater(workOrder)) return;
  const variables = lastVariables[workOrder.status === IWorkOrderStatus.Done ? "done" : "todo"];
  const organizationId = getCurrentOrganizationId();
  if (variables && organizationId) addToWorkOrderList(cache, workOrder, { organizationId, variables });
}
