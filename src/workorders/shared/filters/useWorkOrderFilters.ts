import { useState } from "react";
import { useDispatch } from "react-redux";
import {
  DEFAULT_WORK_ORDER_LIST_VIEW,
  nameWorkOrderListFilters,
  type SavedFilter,
  type StoredWorkOrderFilters,
  updateWorkOrderListFilters,
  updateWorkOrderListPageSize,
  updateWorkOrderListQuery,
  updateWorkOrderListShowUnreadsFirst,
  updateWorkOrderListSortBy,
  updateWorkOrderListView,
  useWorkOrderList,
  type WorkOrderListView,
  type WorkOrderSortType,
} from "#/data/store/workOrderList";
import { Analytics } from "#/outside/Analytics";
import { useAuthUserRole } from "#/session/AuthUserContext";
import {
  type FilterSelection,
  getFiltersFromSelectedOptions,
} from "#/workorders/shared/filters/filterSelections";
import { areFilters } from "#/workorders/shared/filters/saved/parseSavedFilters";
import { useWorkOrderFilterEntities } from "#/workorders/shared/filters/useWorkOrderFilterEntities";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";
import { WORK_ORDER_LIST_DEFAULT_PAGE_SIZE } from "#/workorders/shared/data/list/useWorkOrderListQuery";
import { getSortBy } from "#/workorders/shared/data/list/workOrderSorting";

const NONE: StoredWorkOrderFilters = {};

/** How lists of work orders are filtered, sorted and searched, and the functions that change it. */
export function useWorkOrderFilters() {
  const dispatch = useDispatch();
  const organization = useAuthUserRole().organization?.id || "default";
  // What the store lacks has its default.
  const {
    workOrderListFilters,
    sortBy,
    showUnreadsFirst = false,
    pageSize = WORK_ORDER_LIST_DEFAULT_PAGE_SIZE,
    query = "",
    view = DEFAULT_WORK_ORDER_LIST_VIEW,
  } = useWorkOrderList();
  const stored = workOrderListFilters[organization];
  // Earlier versions stored saved filters without checking their shape.
  const { activeSavedFilters: storedSavedFilters, ...filters } = stored && areFilters(stored) ? stored : NONE;
  // The store has no place for a saved filter that filters nothing.
  const [activeSavedFilters, setActiveSavedFilters] = useState(storedSavedFilters ?? undefined);

  function setFilters(newFilters: WorkOrderListFilters, savedFilters?: SavedFilter) {
    const isFiltering = Object.keys(newFilters).length > 0;
    const entry = isFiltering ? { ...newFilters, activeSavedFilters: savedFilters } : null;
    dispatch(updateWorkOrderListFilters({ [organization]: entry }));
    setActiveSavedFilters(savedFilters);
    Analytics.trackEvent("Analytics::workOrderListFilters.Set", newFilters);
  }

  /** Says where the filters come from. They may be others than when this screen was drawn. */
  function setSavedFilters(savedFilters?: SavedFilter) {
    dispatch(nameWorkOrderListFilters({ organization, savedFilters }));
    setActiveSavedFilters(savedFilters);
  }

  return {
    filters,
    activeSavedFilters,
    view,
    query,
    pageSize,
    showUnreadsFirst,
    sortBy: getSortBy(sortBy),
    filterEntities: useWorkOrderFilterEntities(),

    updateQuery: (text: string) => dispatch(updateWorkOrderListQuery(text)),
    updateView: (newView: WorkOrderListView) => dispatch(updateWorkOrderListView(newView)),
    updateSortBy: (choice: { sortBy: WorkOrderSortType }) => dispatch(updateWorkOrderListSortBy(choice)),
    updateShowUnreadsFirst: (choice: { showUnreadFirst: boolean }) =>
      dispatch(updateWorkOrderListShowUnreadsFirst(choice)),
    updatePageSize: (choice: { pageSize?: number }) => dispatch(updateWorkOrderListPageSize(choice)),

    setFiltersFromSelectedOptions: ({
      selectedFilterOptions,
      selectedSavedFilters,
    }: {
      selectedFilterOptions: FilterSelection;
      selectedSavedFilters?: SavedFilter;
    }) => setFilters(getFiltersFromSelectedOptions({ selectedFilterOptions }), selectedSavedFilters),
    clearFilters: () => setFilters({}),
    setSavedFilters,
    clearSavedFilters() {
      setSavedFilters(undefined);
      Analytics.trackEvent("Analytics::workOrderListFilters.Set", filters);
    },
  };
}
