import type { ApolloCache } from "@apollo/client";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { addToWorkOrderList } from "#/workorders/shared/list/addToWorkOrderList";
import {
  type IWorkOrderListQuery,
  type IWorkOrderListQueryVariables,
  WorkOrderListQueryDocument,
} from "#/workorders/shared/list/WorkOrderListQuery.generated";
import type { IWorkOrderListWorkOrderFragment } from "#/workorders/shared/list/WorkOrderListWorkOrder.generated";

/** With which variables each list is on screen: under these the cache holds it. */
const lastVariables: { todo?: IWorkOrderListQueryVariables; done?: IWorkOrderListQueryVariables } = {};

export function rememberListVariables(isTodoList: boolean, variables: IWorkOrderListQueryVariables): void {
  lastVariables[isTodoList ? "todo" : "done"] = variables;
}

interface Options {
  /** Else the done list. */
  todoList?: boolean;
}

const getListQuery = ({ todoList = true }: Options) => ({
  query: WorkOrderListQueryDocument,
  variables: lastVariables[todoList ? "todo" : "done"],
});

/** The list that is on screen, for mutations that change what it holds; null while there is none. */
export const tryReadWorkOrderListQuery = (
  cache: ApolloCache,
  options: Options = {},
): IWorkOrderListQuery | null => cache.readQuery(getListQuery(options));

export function writeWorkOrderListQuery(
  cache: ApolloCache,
  data: IWorkOrderListQuery,
  options: Options = {},
): void {
  cache.writeQuery({ ...getListQuery(options), data });
}

/** On top of the list that its status belongs to, where that is on screen and lacks it. */
export function putIntoWorkOrderList(cache: ApolloCache, workOrder: IWorkOrderListWorkOrderFragment): void {
  const variables = lastVariables[workOrder.status === IWorkOrderStatus.Done ? "done" : "todo"];
  const organizationId = getCurrentOrganizationId();
  if (variables && organizationId) addToWorkOrderList(cache, workOrder, { organizationId, variables });
}
