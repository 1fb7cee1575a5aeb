import type { IWorkOrderQueryFilters } from "#/data/schema.generated";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { convertFiltersToGraphQLFilters } from "#/workorders/shared/filters/convertFiltersToGraphQLFilters";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";

interface ServiceFilters {
  filters: IWorkOrderQueryFilters;
  /** Changes only when the filters ask for something else. */
  key: string;
}

/** The filters as the service takes them. They follow the clock: after midnight "today" is another day. */
export function useServiceFilters(filters: WorkOrderListFilters, searchQuery: string): ServiceFilters {
  const key = useAtThisMoment((now) =>
    JSON.stringify(convertFiltersToGraphQLFilters(filters, searchQuery, now)),
  );
  return { filters: JSON.parse(key), key };
}
