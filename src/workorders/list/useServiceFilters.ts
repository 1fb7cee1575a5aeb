import type { IWorkOrderQueryFilters } from "#/data/schema.generated";
import { useAtThisMoment } from "#/ui/hooks/useAtThisMoment";
import { convertFiltersToGraphQLFilters } from "#/workorders/list/filters/convertFiltersToGraphQLFilters";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";

interface ServiceFilters {
  filters: IWorkOrderQueryFilters;
  /** Another text where they ask for something else. */
  key: string;
}

/** What to ask the service for. "Today" and "this month" are other days after midnight. */
export function useServiceFilters(filters: WorkOrderListFilters, searchQuery: string): ServiceFilters {
  const key = useAtThisMoment(() => JSON.stringify(convertFiltersToGraphQLFilters(filters, { searchQuery })));
  return { filters: JSON.parse(key), key };
}
