import { useDeferredValue } from "react";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { useWorkOrderFilters } from "#/workorders/list/filters/useWorkOrderFilters";
import { makeWorkOrderSections } from "#/workorders/list/makeWorkOrderSections";
import type { WorkOrderSection } from "#/workorders/list/workOrderSections";
import {
  nativeSortTypeToCommon,
  WorkOrderCommonSortType,
  workOrderSorters,
} from "#/workorders/shared/workOrderSorting";

type Given = Parameters<typeof makeWorkOrderSections>[0];

interface Options extends Omit<Given, "filters" | "view" | "query" | "onClear"> {
  listState: ReturnType<typeof useWorkOrderFilters>;
}

/** What the current tab shows. */
export function useWorkOrderSections({ listState, workOrders, ...options }: Options): WorkOrderSection[] {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { filters, view, sortBy, showUnreadsFirst, clearFilters, updateQuery } = listState;
  // Letters appear as they are typed; thousands of rows follow when there is time.
  const query = useDeferredValue(listState.query ?? "");
  const isDoneTab = view === "LIST_DONE";
  const sorters =
    workOrderSorters[isDoneTab ? WorkOrderCommonSortType.UpdatedDesc : nativeSortTypeToCommon(sortBy)];
  const sorted = sorters[showUnreadsFirst && !isDoneTab ? "unreadsFirst" : "standard"](workOrders);
  const onClear = () => {
    clearFilters();
    updateQuery("");
  };
  return makeWorkOrderSections({ ...options, workOrders: sorted, filters, view, query, onClear }, t, labels);
}
