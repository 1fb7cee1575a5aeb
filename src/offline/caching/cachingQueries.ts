import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { getGraphQLClient } from "#/data/graphql/client";
import { loadAll } from "#/data/graphql/loadAll";
import { DEFAULT_MESSAGE_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { IWorkOrderStatus, type IWorkOrderQueryFilters } from "#/data/schema.generated";
import { WorkOrderCommentsDocument } from "#/messaging/shared/WorkOrderComments.generated";
import { WorkOrderOfflineCachingQueryDocument } from "#/offline/caching/WorkOrderOfflineCachingQuery.generated";
import { readRow } from "#/workorders/shared/data/details/readRow";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";

/**
 * Bypasses the client's cache: thousands of answers would fill the memory and redraw every screen that watches it.
 * Because of their `fetchOptions`, these requests are also batched apart from those that a screen waits for.
 */
async function ask<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
) {
  const client = await getGraphQLClient();
  const { data } = await client.query({
    query,
    variables,
    fetchPolicy: "no-cache",
    // The answer to an earlier request may lack the change that is to be cached.
    context: { sharesRequest: false, fetchOptions: { priority: "low" } },
  });
  return data;
}

const statuses = [IWorkOrderStatus.Open, IWorkOrderStatus.InProgress, IWorkOrderStatus.OnHold];

/** The open work orders of these people, and when the service was asked. */
export async function getWorkOrderOfflineCachingList(
  filters: Pick<IWorkOrderQueryFilters, "assignees" | "userIdsInTeams">,
) {
  const date = new Date();
  let organizationId: number | undefined;
  const workOrders = await loadAll(async (pagination) => {
    const variables = { filters: { statuses, ...filters }, pagination };
    const { me } = await ask(WorkOrderOfflineCachingQueryDocument, variables);
    organizationId = me?.organization?.id;
    return me?.organization?.workOrders;
  });
  return { organizationId, workOrders, date };
}

export async function getWorkOrderOfflineCachingDetails(id: number) {
  const client = await getGraphQLClient();
  const variables = { id };
  const data = await ask(WorkOrderDetailsDocument, variables);
  // What the client holds of a procedure passes for the latest: see `withLatestAnswers`.
  if (data.workOrder?.form?.rows.some((row) => readRow(client, row.id)))
    client.writeQuery({ query: WorkOrderDetailsDocument, variables, data });
  return data.workOrder;
}

/** With the first page of the thread. */
export const getWorkOrderOfflineCachingComments = async (id: number) =>
  (await ask(WorkOrderCommentsDocument, { id, pagination: { limit: DEFAULT_MESSAGE_PAGINATION_LIMIT } }))
    .workOrder;
