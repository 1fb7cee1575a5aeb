import { useEffect, useEffectEvent } from "react";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { addUpsertedWorkOrder } from "#/workorders/shared/addUpsertedWorkOrder";
import { rememberListVariables } from "#/workorders/shared/workOrderListCache";
import {
  type IWorkOrderListQueryVariables,
  WorkOrderListQueryDocument,
} from "#/workorders/shared/WorkOrderListQuery.generated";
import { WorkOrderUpsertedSubscriptionDocument } from "#/workorders/shared/WorkOrderUpsertedSubscription.generated";

export const WORK_ORDER_LIST_DEFAULT_PAGE_SIZE = 50;

const useMoreWorkOrders = makeMoreFactory(WorkOrderListQueryDocument, WORK_ORDER_LIST_DEFAULT_PAGE_SIZE)(
  "me",
  "organization",
  "workOrders",
);

const { Open, InProgress, OnHold, Done } = IWorkOrderStatus;

export function getListStatuses(
  isTodoList: boolean,
  wanted?: readonly IWorkOrderStatus[] | null,
): IWorkOrderStatus[] {
  if (!isTodoList) return [Done];
  const open = (wanted ?? []).filter((status) => status !== Done);
  return open.length > 0 ? open : [Open, InProgress, OnHold];
}

interface Options {
  notifyOnNetworkStatusChange?: boolean;
  /** Called when somebody has done a work order, also one that the list doesn't hold. */
  onDone?: () => void;
}

/** The to-do list or the done list. The to-do list is told what others do, for as long as it is mounted. */
export function useWorkOrderListQuery(
  isTodoList: boolean,
  { filters, ...wanted }: IWorkOrderListQueryVariables,
  { onDone, ...options }: Options = {},
) {
  const statuses = getListStatuses(isTodoList, filters?.statuses);
  const query = useMoreWorkOrders(
    useZLQuery(WorkOrderListQueryDocument, {
      fetchPolicy: "cache-and-network",
      ...options,
      variables: { ...wanted, filters: { ...filters, statuses } },
    }),
  );
  const { subscribeToMore, variables } = query;
  // What was there stays while other variables are asked for, and when the connection breaks.
  const data = query.data ?? query.previousData;
  const organizationId = data?.me?.organization?.id;
  const tellDone = useEffectEvent(() => onDone?.());

  useEffect(() => rememberListVariables(isTodoList, variables), [isTodoList, variables]);

  useEffect(() => {
    if (!isTodoList || organizationId === undefined) return undefined;
    return makeSubscription("workOrderListSubscription", () =>
      subscribeToMore({
        document: WorkOrderUpsertedSubscriptionDocument,
        variables: { organizationId },
        updateQuery: (_, { subscriptionData, previousData, complete, variables }) => {
          const workOrder = subscriptionData.data?.workOrderUpserted?.workOrder;
          if (workOrder?.status === Done) tellDone();
          return workOrder && complete
            ? addUpsertedWorkOrder(previousData, workOrder, variables?.filters ?? {})
            : undefined;
        },
      }),
    );
  }, [isTodoList, organizationId, subscribeToMore]);

  /** Fetches the list anew from its start, as many rows as are asked for. */
  const reload = (limit: number) =>
    query.refetch({ ...variables, pagination: { ...variables.pagination, limit } });

  return { ...query, data, reload };
}
