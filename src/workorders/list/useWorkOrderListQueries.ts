import { NetworkStatus } from "@apollo/client";
import { useEffect, useRef, useState } from "react";
import {
  IPaginationCursorType,
  ISortDirection,
  IWorkOrderSortableColumn,
  IWorkOrderStatus,
} from "#/data/schema.generated";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import type { useWorkOrderFilters } from "#/workorders/shared/filters/useWorkOrderFilters";
import { useExistingValueDebouncer } from "#/workorders/list/useExistingValueDebouncer";
import { useServiceFilters } from "#/workorders/list/useServiceFilters";
import type { WorkOrderOfList } from "#/workorders/list/workOrderSections";
import { needsService } from "#/workorders/shared/filters/needsService";
import { useWorkOrderListQuery } from "#/workorders/shared/data/list/useWorkOrderListQuery";
import type { IWorkOrderListQueryVariables } from "#/workorders/shared/data/list/WorkOrderListQuery.generated";
import {
  getWorkOrderBackendSorters,
  nativeSortTypeToCommon,
} from "#/workorders/shared/data/list/workOrderSorting";

/** The number of done work orders that are fetched while nobody looks at their list. */
const DONE_PREVIEW_SIZE = 5;

const lastUpdatedFirst = {
  sorters: [
    { column: IWorkOrderSortableColumn.UpdatedAt, direction: ISortDirection.Desc },
    { column: IWorkOrderSortableColumn.Id, direction: ISortDirection.Desc },
  ],
};

const NO_ROWS: WorkOrderOfList[] = [];

type ListState = Pick<
  ReturnType<typeof useWorkOrderFilters>,
  "filters" | "query" | "view" | "sortBy" | "showUnreadsFirst" | "pageSize"
>;

/**
 * Both lists of work orders, and who filters them. Once all open ones are on the device, they are searched, filtered and sorted there; until
 * then the service does it.
 */
export function useWorkOrderListQueries(
  componentId: string,
  { filters, query, view, sortBy, showUnreadsFirst, pageSize }: ListState,
) {
  const isDoneTab = view === "LIST_DONE";
  const { debouncedValue: searchQuery, isDebouncing } = useExistingValueDebouncer(query.trim());
  const { filters: serverFilters, key: wanted } = useServiceFilters(filters, searchQuery);

  const todoVariables: IWorkOrderListQueryVariables = {
    filters: serverFilters,
    sortBy: {
      sorters: getWorkOrderBackendSorters(showUnreadsFirst, nativeSortTypeToCommon(sortBy)),
    },
    pagination: { limit: pageSize, cursorType: IPaginationCursorType.MultiSort },
  };
  /** Set once the device holds all open work orders: the variables of the query that has brought them. */
  const [pinned, setPinned] = useState<IWorkOrderListQueryVariables>();
  /** How many done work orders to fetch. That is decided when the filters change. */
  const [done, setDone] = useState({ wanted, limit: DONE_PREVIEW_SIZE });
  if (done.wanted !== wanted) setDone({ wanted, limit: isDoneTab ? pageSize : DONE_PREVIEW_SIZE });

  const queryDone = useWorkOrderListQuery(
    false,
    {
      filters: { ...serverFilters, includeCanceled: true },
      sortBy: lastUpdatedFirst,
      pagination: { limit: done.limit, cursorType: IPaginationCursorType.MultiSort },
    },
    { componentId, canWait: !isDoneTab },
  );
  const reloadDone = () =>
    queryDone.reload(isDoneTab ? Math.max(pageSize, getRows(queryDone.data).length) : DONE_PREVIEW_SIZE);
  const showNewlyDone = useMemoizedCallback(() => {
    // The query itself reports the failure.
    reloadDone().catch(() => {});
  });

  const queryTodo = useWorkOrderListQuery(true, pinned ?? todoVariables, {
    componentId,
    onDone: showNewlyDone,
  });

  const isWhole = queryTodo.data?.me?.organization?.workOrders?.hasMore === false;
  const isFiltering = Object.keys(filters).length > 0 || searchQuery !== "";
  if (pinned) {
    if (!isWhole || serverFilters.dueDateInterval || needsService(serverFilters)) setPinned(undefined);
  } else if (isWhole && !isFiltering && !queryTodo.loading) {
    setPinned(todoVariables);
  }

  useDoneHere(getRows(queryTodo.data), showNewlyDone);

  const shown = isDoneTab ? queryDone : queryTodo;
  const isAsking = shown.loading && (!shown.data || shown.networkStatus === NetworkStatus.setVariables);
  const isTyping = searchQuery !== query.trim();
  return {
    queryTodo,
    queryDone,
    reloadDone,
    isTodoUnfiltered: !!pinned || isTyping || queryTodo.isOutdated,
    isDoneUnfiltered: isTyping || queryDone.isOutdated,
    isUserActionResultPending: (isDoneTab || !pinned) && (isAsking || isDebouncing),
  };
}

const getRows = (data: ReturnType<typeof useWorkOrderListQuery>["data"]) =>
  data?.me?.organization?.workOrders?.data ?? NO_ROWS;

export const getShownRows = ({ data, hidesRows }: ReturnType<typeof useWorkOrderListQuery>) =>
  hidesRows ? NO_ROWS : getRows(data);

/** Calls back as soon as a row of the to-do list turns done in the cache, without waiting for the service's event. */
function useDoneHere(todoRows: ReturnType<typeof getRows>, onDone: () => void): void {
  const known = useRef(new Set<number>());
  useEffect(() => {
    const doneIds = todoRows.filter(({ status }) => status === IWorkOrderStatus.Done).map(({ id }) => id);
    const hasNew = doneIds.some((id) => !known.current.has(id));
    known.current = new Set(doneIds);
    if (hasNew) onDone();
  }, [todoRows, onDone]);
}
