import { type ApolloCache, NetworkStatus } from "@apollo/client";
import { useEffect, useState } from "react";
import { isAuthorizationError } from "#/data/errors/errorKinds";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useRefreshAfterChanges } from "#/ui/query/useRefreshAfterChanges";
import { addUpsertedWorkOrder } from "#/workorders/shared/data/list/addUpsertedWorkOrder";
import { type CachedList, changeCachedList } from "#/workorders/shared/data/list/changeCachedList";
import { rememberListVariables } from "#/workorders/shared/data/list/workOrderListCache";
import {
  type IWorkOrderListQueryVariables,
  WorkOrderListQueryDocument,
} from "#/workorders/shared/data/list/WorkOrderListQuery.generated";
import { WorkOrderUpsertedSubscriptionDocument } from "#/workorders/shared/data/list/WorkOrderUpsertedSubscription.generated";
import { getServiceFilters } from "#/workorders/shared/filters/needsService";
import { getListStatuses } from "#/workorders/shared/filters/getListStatuses";

export const WORK_ORDER_LIST_DEFAULT_PAGE_SIZE = 50;

interface Options {
  /** The screen that shows the list. */
  componentId: string;
  canWait?: boolean;
  /** Called when the done list may have changed: it doesn't hear what others do. */
  onDone?: () => void;
}

/** The to-do list or the done list. While it is mounted, the to-do list hears what others do. */
export function useWorkOrderListQuery(
  isTodoList: boolean,
  { filters, ...wanted }: IWorkOrderListQueryVariables,
  { componentId, onDone, canWait }: Options,
) {
  const statuses = getListStatuses(isTodoList, filters?.statuses);
  const query = useZLQuery(
    WorkOrderListQueryDocument,
    { variables: { ...wanted, filters: { ...filters, statuses } } },
    { canWait },
  );
  const { client, variables } = query;
  const question = {
    asked: JSON.stringify([filters, wanted.sortBy]),
    forService: JSON.stringify(getServiceFilters(filters)),
  };
  const [answered, setAnswered] = useState(question);
  if (query.data && answered.asked !== question.asked) setAnswered(question);
  // The old rows stay while new ones are on their way. After a failure they stay only if they answer the same question.
  const isKept = query.loading || (answered.asked === question.asked && !isAuthorizationError(query.error));
  const data = query.data ?? (isKept ? query.previousData : undefined);
  // Not the answer's: what others did between the answer and a subscription that waits for it would be missed.
  const organizationId = useAuthUserRole().organization?.id;
  const page = data?.me?.organization?.workOrders;

  /** Fetches the first rows again: as many as there are, or whoever has scrolled would be thrown back. */
  const reload = (limit = Math.max(variables.pagination?.limit ?? 0, page?.data.length ?? 0)) =>
    query.refetch({ ...variables, pagination: { ...variables.pagination, limit } });
  // Only the service knows what belongs into a filtered list: after a change it is asked again.
  const isFiltered = Object.entries(filters ?? {}).some(
    ([name, value]) => name !== "includeCanceled" && value !== undefined && value !== "",
  );
  const askSoon = useRefreshAfterChanges(componentId, () => {
    if (!isFiltered) return;
    // The query itself reports the failure.
    reload().catch(() => {});
    // What was reopened counts as work to do for as long as the done list holds it.
    onDone?.();
  });

  useEffect(
    () => rememberListVariables(isTodoList, isFiltered ? undefined : variables),
    [isTodoList, isFiltered, variables],
  );

  const subject = isTodoList && organizationId !== undefined ? { organizationId } : undefined;
  useLiveEvents(
    "workOrderListSubscription",
    WorkOrderUpsertedSubscriptionDocument,
    subject,
    ({ workOrderUpserted }, cache) => {
      const workOrder = workOrderUpserted?.workOrder;
      if (!workOrder || organizationId === undefined) return;
      if (workOrder.status === IWorkOrderStatus.Done) onDone?.();
      else if (isFiltered) askSoon();
      else addUpsertedWorkOrder(cache, workOrder, { organizationId, variables });
    },
  );

  // Another function would make the whole list render again.
  const fetchMore: FetchMore = useMemoizedCallback(async (limit) => {
    const next = {
      ...variables,
      pagination: {
        ...variables.pagination,
        cursor: page?.cursor,
        limit: typeof limit === "number" ? limit : WORK_ORDER_LIST_DEFAULT_PAGE_SIZE,
      },
    };
    await client.query({
      query: WorkOrderListQueryDocument,
      variables: next,
      fetchPolicy: "network-only",
    });
    if (organizationId) appendWorkOrderPage(client.cache, { organizationId, variables }, next);
  });

  // While another question is being answered, the old rows are about to go: they have no next page.
  const hasMore = page?.hasMore && query.networkStatus !== NetworkStatus.setVariables;
  return {
    ...query,
    data,
    /** The rows answer an earlier question. */
    isOutdated: data !== query.data,
    /** The device can't filter them: they would pass for what was found. */
    hidesRows: data !== query.data && answered.forService !== question.forService,
    onFetchMore: hasMore ? fetchMore : undefined,
    reload,
  };
}

/** Appends the page that was fetched with `variables` to the list. */
function appendWorkOrderPage(
  cache: ApolloCache,
  list: CachedList,
  variables: IWorkOrderListQueryVariables,
): void {
  changeCachedList(cache, list, (page, getPage) => {
    const next = getPage(variables);
    if (!next) return page;
    // Rows that moved between two requests come twice.
    const held = new Set(page.data.map(({ __ref }) => __ref));
    const added = (next.data ?? []).filter(({ __ref }) => !held.has(__ref));
    return { ...next, data: [...page.data, ...added] };
  });
}
