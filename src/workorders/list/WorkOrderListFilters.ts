import type { StoredWorkOrderFilters } from "#/data/store/workOrderList";

/** What a list of work orders is filtered by, whether or not it came from a saved filter. Empty, it is no filter. */
export type WorkOrderListFilters = Omit<StoredWorkOrderFilters, "activeSavedFilters">;
