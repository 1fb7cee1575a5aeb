import { useDeferredValue } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { IPendingWorkRequestListQuery } from "#/workorders/list/PendingWorkRequestListQuery.generated";
import type { useWorkOrderFilters } from "#/workorders/list/filters/useWorkOrderFilters";
import {
  groupWorkOrders,
  type WorkOrderOfList,
  type WorkOrderSection,
} from "#/workorders/list/workOrderSections";
import { filterWorkOrders } from "#/workorders/shared/filterWorkOrders";
import {
  getFilterValuesForView,
  nativeSortTypeToCommon,
  WorkOrderCommonSortType,
  workOrderSorters,
} from "#/workorders/shared/workOrderSorting";

type PendingRequests = NonNullable<NonNullable<IPendingWorkRequestListQuery["me"]>["organization"]>;

interface Options {
  /** Of the current tab. */
  workOrders: readonly WorkOrderOfList[];
  onFetchMore?: FetchMore;
  requests?: PendingRequests | null;
  listState: ReturnType<typeof useWorkOrderFilters>;
  userId: number;
  userTeams: readonly { id: number }[];
  isUserActionResultPending: boolean;
  onSeeAllRequests: () => void;
}

/** What the current tab shows. */
export function useWorkOrderSections({
  workOrders,
  onFetchMore,
  requests,
  listState,
  userId,
  userTeams,
  isUserActionResultPending,
  onSeeAllRequests,
}: Options): WorkOrderSection[] {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { filters, view, sortBy, showUnreadsFirst, clearFilters, updateQuery } = listState;
  // Letters appear as they are typed; thousands of rows follow when there is time.
  const query = useDeferredValue(listState.query ?? "");
  const isSearching = query.trim() !== "";
  const isDoneTab = view === "LIST_DONE";

  const sorters =
    workOrderSorters[isDoneTab ? WorkOrderCommonSortType.UpdatedDesc : nativeSortTypeToCommon(sortBy)];
  const sorted = sorters[showUnreadsFirst ? "unreadsFirst" : "standard"](workOrders);
  const filterValues = getFilterValuesForView(filters, { view });
  const rows = filterWorkOrders(
    isDoneTab && !isSearching ? workOrders : sorted,
    query,
    filterValues,
  ).workOrders;
  const onLoadMore = onFetchMore && {
    onLoadMore: onFetchMore,
    onLoadMoreText: t(isDoneTab ? "work-orders-list::showMoreDone" : "actions.showMore"),
  };

  if (isSearching) {
    const onPress = () => {
      clearFilters();
      updateQuery("");
    };
    return [
      {
        key: "results",
        title: t("work-orders-list::showingResult"),
        action: { type: "INLINE", text: t("actions.clearFilters"), onPress },
        data: rows.length > 0 ? rows : [{ id: "empty", emptyType: "FILTER" }],
        ...onLoadMore,
      },
    ];
  }
  if (isDoneTab)
    return [{ key: "done", title: t("work-orders-list::doneTabTitle", labels), data: rows, ...onLoadMore }];

  const { mine, teams, others } = groupWorkOrders(rows, userId, userTeams);
  const isFiltering = Object.keys(filters).length > 0;
  const sections: WorkOrderSection[] = [];
  const mineTitle = t(isFiltering ? "workOrders::assignedToMeFiltered" : "workOrders::assignedToMe");
  if (mine.length > 0) sections.push({ key: "mine", title: mineTitle, data: mine });
  else if (teams.length === 0 && !isUserActionResultPending)
    sections.push({ key: "mine", title: mineTitle, badge: 0, data: [{ id: "empty", emptyType: "OWN" }] });
  if (teams.length > 0) {
    const key = isFiltering ? "workOrders::assignedToMyTeamsFiltered" : "workOrders::assignedToMyTeams";
    sections.push({ key: "teams", title: t(key, labels), data: teams });
  }
  if (others.length > 0) {
    const key = isFiltering
      ? "work-orders-list::allOpenWorkOrdersFiltered"
      : "work-orders-list::allOpenWorkOrders";
    sections.push({ key: "others", title: t(key, labels), data: others });
  }
  const last = sections.pop();
  if (last) sections.push({ ...last, ...onLoadMore });

  const { pendingRequests, pendingRequestsCount } = requests ?? {};
  if (!pendingRequests?.data.length) return sections;
  return [
    {
      key: "requests",
      title: labels.requests,
      badge: pendingRequestsCount,
      action: pendingRequests.hasMore
        ? { type: "NAVIGATE", text: t("actions.seeAll"), onPress: onSeeAllRequests }
        : undefined,
      data: pendingRequests.data,
    },
    ...sections,
  ];
}
