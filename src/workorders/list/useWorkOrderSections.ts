import { useDeferredValue } from "react";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { useWorkOrderFilters } from "#/workorders/list/filters/useWorkOrderFilters";
import { makeWorkOrderSections } from "#/workorders/list/makeWorkOrderSections";
import type { WorkOrderSection } from "#/workorders/list/workOrderSections";

type Given = Parameters<typeof makeWorkOrderSections>[0];

interface Options extends Omit<Given, "filters" | "view" | "query" | "onClear"> {
  listState: ReturnType<typeof useWorkOrderFilters>;
}

/** What the current tab shows. */
export function useWorkOrderSections(options: Options): WorkOrderSection[] {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { filters, view, clearFilters, updateQuery } = options.listState;
  // Letters appear as they are typed; thousands of rows follow when there is time.
  const query = useDeferredValue(options.listState.query ?? "");
  const onClear = () => {
    clearFilters();
    updateQuery("");
  };
  return makeWorkOrderSections(
    {
      workOrders: options.workOrders,
      onFetchMore: options.onFetchMore,
      requests: options.requests,
      filters,
      view,
      query,
      userId: options.userId,
      userTeams: options.userTeams,
      isUserActionResultPending: options.isUserActionResultPending,
      onClear,
      onSeeAllRequests: options.onSeeAllRequests,
    },
    t,
    labels,
  );
}
