import { useMemo } from "react";
import { useWorkOrderList } from "#/data/store/workOrderList";
import { useTexts } from "#/i18n/entityLabels";
import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { filterWorkOrders } from "#/workorders/shared/filters/filterWorkOrders";
import {
  getSortBy,
  nativeSortTypeToCommon,
  workOrderSorters,
} from "#/workorders/shared/data/list/workOrderSorting";

/** The person's own work orders and those of the teams, searched and sorted as the online list is set to. */
export function useOfflineSections(workOrders: readonly CachedWorkOrder[], userId: number | undefined) {
  const { t, labels } = useTexts();
  const { query, sortBy, showUnreadsFirst } = useWorkOrderList();
  const sorters = workOrderSorters[nativeSortTypeToCommon(getSortBy(sortBy))];
  const sort = showUnreadsFirst ? sorters.unreadsFirst : sorters.standard;
  // Sorted once, not with every letter of a search.
  const sorted = useMemo(
    () =>
      sort(workOrders.map((workOrder) => ({ ...workOrder, isUnreadForSorting: workOrder.isUnreadForMe }))),
    [sort, workOrders],
  );
  const found = query ? filterWorkOrders(sorted, query) : sorted;
  const isMine = ({ assignees }: CachedWorkOrder) => assignees?.some(({ id }) => id === userId);
  return [
    { key: "mine", title: t("workOrders::assignedToMe"), data: found.filter(isMine) },
    {
      key: "teams",
      title: t("workOrders::assignedToMyTeams", labels),
      data: found.filter((row) => !isMine(row)),
    },
  ].filter(({ data }) => data.length > 0);
}
