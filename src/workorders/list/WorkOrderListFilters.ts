import type { StoredWorkOrderFilters } from "#/data/store/workOrderList";

/** What a list of work orders is filtered by, without the saved filter that it may come from. `{}` filters nothing. */
export type WorkOrderListFilters = Omit<StoredWorkOrderFilters, "activeSavedFilters">;
