import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { IWorkRequestStatus } from "#/data/schema.generated";
import type { WorkOrderListView } from "#/data/store/workOrderList";
import type { EntityLabels } from "#/i18n/entityLabels";
import type { Translate } from "#/i18n/Translate";
import type { IPendingWorkRequestListQuery } from "#/workorders/list/PendingWorkRequestListQuery.generated";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";
import type { EmptyRow, WorkOrderOfList, WorkOrderSection } from "#/workorders/list/workOrderSections";
import { filterWorkOrders } from "#/workorders/shared/filters/filterWorkOrders";
import { getListStatuses } from "#/workorders/shared/filters/getListStatuses";
import { WorkOrderCommonSortType, workOrderSorters } from "#/workorders/shared/data/list/workOrderSorting";

interface Options {
  /** Of the current tab: open ones sorted, done ones as the service gave them. */
  workOrders: readonly WorkOrderOfList[];
  /** They don't answer the query and the filters: the device searches them. What the service has found stands. */
  isUnfiltered?: boolean;
  onFetchMore?: FetchMore;
  requests?: NonNullable<IPendingWorkRequestListQuery["me"]>["organization"];
  filters: WorkOrderListFilters;
  view?: WorkOrderListView;
  query: string;
  /** The due date's filter looks at it. */
  now: Date;
  userId: number;
  userTeams: readonly { id: number }[];
  isUserActionResultPending: boolean;
  onClear: () => void;
  onSeeAllRequests: () => void;
}

const NOTHING_FOUND: EmptyRow = { id: "empty", emptyType: "FILTER" };

const sortByLastUpdate = workOrderSorters[WorkOrderCommonSortType.UpdatedDesc].standard;

/** Before the service has answered, nobody knows that there is nothing. */
const orNothingFound = (workOrders: readonly WorkOrderOfList[], { isUserActionResultPending }: Options) =>
  workOrders.length > 0 || isUserActionResultPending ? workOrders : [NOTHING_FOUND];

/** Search results, done work orders, or the open ones grouped into the person's own, their teams' and all others. */
export function makeWorkOrderSections(
  options: Options,
  t: Translate,
  labels: EntityLabels,
): WorkOrderSection[] {
  const { onFetchMore, filters, view, query, onClear } = options;
  const isDoneTab = view === "LIST_DONE";
  const status = getListStatuses(!isDoneTab, filters.status);
  const workOrders = options.isUnfiltered
    ? filterWorkOrders(options.workOrders, query, { filters: { ...filters, status }, now: options.now })
    : options.workOrders;
  const loadMore = onFetchMore && {
    onLoadMore: onFetchMore,
    onLoadMoreText: t(isDoneTab ? "work-orders-list::showMoreDone" : "actions.showMore"),
  };

  const results = {
    title: t("work-orders-list::showingResult"),
    action: { type: "INLINE", text: t("actions.clearFilters"), onPress: onClear },
  } as const;
  if (query.trim()) {
    const data = orNothingFound(isDoneTab ? sortByLastUpdate(workOrders) : workOrders, options);
    return [{ key: "results", ...results, data, ...(data.length > 0 && loadMore) }];
  }
  if (isDoneTab) {
    // A chosen status is about the open ones.
    const isFiltering = Object.keys(filters).some((kind) => kind !== "status");
    const heading = isFiltering ? results : { title: t("work-orders-list::doneTabTitle", labels) };
    return [{ key: "done", ...heading, data: orNothingFound(workOrders, options), ...loadMore }];
  }
  const sections = makeTodoSections({ ...options, workOrders }, t, labels);
  const last = sections.pop();
  if (last) sections.push({ ...last, ...loadMore });
  return [...makeRequestSection(options, t, labels), ...sections];
}

function makeTodoSections(options: Options, t: Translate, labels: EntityLabels): WorkOrderSection[] {
  const { workOrders, filters, userId, userTeams, isUserActionResultPending } = options;
  const isFiltering = Object.keys(filters).length > 0;
  const othersTitle = t(
    isFiltering ? "work-orders-list::allOpenWorkOrdersFiltered" : "work-orders-list::allOpenWorkOrders",
    labels,
  );
  // The person may well have work: it is the filters that let nothing through.
  if (isFiltering && workOrders.length === 0)
    return [{ key: "others", title: othersTitle, data: orNothingFound(workOrders, options) }];

  const { mine, teams, others } = groupWorkOrders(workOrders, userId, userTeams);
  // Under a filter the person may well have others.
  const hasNothingToDo = mine.length + teams.length === 0 && !isFiltering && !isUserActionResultPending;
  const sections: WorkOrderSection[] = [
    {
      key: "mine",
      title: t(isFiltering ? "workOrders::assignedToMeFiltered" : "workOrders::assignedToMe"),
      data: hasNothingToDo ? [{ id: "empty", emptyType: "OWN" }] : mine,
    },
    {
      key: "teams",
      title: t(
        isFiltering ? "workOrders::assignedToMyTeamsFiltered" : "workOrders::assignedToMyTeams",
        labels,
      ),
      data: teams,
    },
    { key: "others", title: othersTitle, data: others },
  ];
  return sections.filter(({ data }) => data.length > 0);
}

/** Each work order is in one group: the first that it fits. */
function groupWorkOrders(
  workOrders: readonly WorkOrderOfList[],
  userId: number,
  userTeams: readonly { id: number }[],
) {
  const teamIds = new Set(userTeams.map(({ id }) => id));
  const mine: WorkOrderOfList[] = [];
  const teams: WorkOrderOfList[] = [];
  const others: WorkOrderOfList[] = [];
  for (const workOrder of workOrders) {
    if (workOrder.assignees.some(({ id }) => id === userId)) mine.push(workOrder);
    else if (workOrder.teams.some(({ id }) => teamIds.has(id))) teams.push(workOrder);
    else others.push(workOrder);
  }
  return { mine, teams, others };
}

function makeRequestSection(
  { requests, onSeeAllRequests }: Options,
  t: Translate,
  labels: EntityLabels,
): WorkOrderSection[] {
  const { pendingRequests, pendingRequestsCount } = requests ?? {};
  // What has just been decided or deleted goes at once, and the next answer brings the others that wait.
  const data = (pendingRequests?.data ?? []).filter(
    ({ requestStatus, deletedAt }) => requestStatus === IWorkRequestStatus.Pending && !deletedAt,
  );
  if (data.length === 0) return [];
  const action = { type: "NAVIGATE", text: t("actions.seeAll"), onPress: onSeeAllRequests } as const;
  return [
    {
      key: "requests",
      title: labels.requests,
      badge: pendingRequestsCount,
      action: pendingRequests?.hasMore ? action : undefined,
      data,
    },
  ];
}
