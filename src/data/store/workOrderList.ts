import { createAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import type { ISavedWorkOrderFilters } from "#/data/schema.generated";
import { without } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";

/** The numbers are stored. */
export enum WorkOrderSortType {
  CreatedDesc = 0,
  CreatedAsc = 1,
  DueAsc = 2,
  DueDesc = 3,
  LastUpdatedDesc = 4,
  LastUpdatedAsc = 5,
  PriorityAsc = 6,
  PriorityDesc = 7,
}

export const DEFAULT_WORK_ORDER_LIST_SORT_BY = WorkOrderSortType.PriorityDesc;

export type WorkOrderListView = "LIST_TO_DO" | "LIST_DONE" | "CALENDAR";

export const DEFAULT_WORK_ORDER_LIST_VIEW: WorkOrderListView = "LIST_TO_DO";

/** What is chosen of one kind. "all" as the first choice is no filter, "none" stands for work orders without any. */
type Ids = (number | string)[];
type Texts = string[];

/** A condition that only the service reads, passed on as it came. */
type Condition = Record<string, unknown>;

/** Filters that a person has saved under a name. */
export type SavedFilter = Pick<ISavedWorkOrderFilters, "id" | "label" | "filters" | "archivedAt">;

/** One organization's filters. A kind that is absent lets everything through. */
export interface StoredWorkOrderFilters {
  asset?: Ids;
  assetTypeId?: Ids;
  assetTypeLabel?: Texts;
  assignee?: Ids;
  blueprint?: Ids;
  creator?: Ids;
  /** One of the presets, such as "today". */
  dueDate?: Texts;
  formFlagsFails?: Texts;
  location?: Ids;
  notTag?: Ids;
  part?: Ids;
  priority?: Texts;
  requesters?: Ids;
  status?: Texts;
  tag?: Ids;
  tagLabel?: Texts;
  team?: Ids;
  vendor?: Ids;
  workOrderType?: Texts;
  /** To search for. */
  title?: string;
  /** Conditions over the trees of assets and locations. */
  assetNodes?: Condition[];
  locationNodes?: Condition[];
  customFields?: Record<string, Condition & { date?: string }>;
  /** The saved filter that these were applied from. */
  activeSavedFilters?: SavedFilter | null;
}

/** By organization; "default" while none is known. */
type FiltersByOrganization = Record<string, StoredWorkOrderFilters>;

/** How the person likes the list. What is absent has its default. */
interface WorkOrderList {
  workOrderListFilters: FiltersByOrganization;
  sortBy?: WorkOrderSortType;
  showUnreadsFirst?: boolean;
  pageSize?: number;
  query?: string;
  view?: WorkOrderListView;
}

export const updateWorkOrderListSortBy = createAction<{ sortBy: WorkOrderSortType }>(
  "WorkOrderList/UpdateSort",
);
export const updateWorkOrderListShowUnreadsFirst = createAction<{ showUnreadFirst: boolean }>(
  "WorkOrderList/UpdateShowUnreadsFirst",
);
export const updateWorkOrderListPageSize = createAction<{ pageSize?: number }>(
  "WorkOrderList/UpdatePageSize",
);
export const updateWorkOrderListQuery = createAction<string>("WorkOrderList/UpdateQuery");
/** Organizations that aren't named keep their filters; null removes those of an organization. */
export const updateWorkOrderListFilters = createAction<
  Record<string, StoredWorkOrderFilters | null> | undefined
>("WorkOrderList/UpdateFilters");
/** Changes only which saved filter an organization's filters have their name from. */
export const nameWorkOrderListFilters = createAction<{
  organization: number | "default";
  savedFilters?: SavedFilter;
}>("WorkOrderList/NameFilters");
export const updateWorkOrderListView = createAction<WorkOrderListView>("WorkOrderList/UpdateView");

export const workOrderList = makeReducer<WorkOrderList>(
  { workOrderListFilters: { default: {} } },
  on(updateWorkOrderListSortBy, ({ sortBy: _old, ...state }, { sortBy }) =>
    sortBy === DEFAULT_WORK_ORDER_LIST_SORT_BY ? state : { ...state, sortBy },
  ),
  on(updateWorkOrderListShowUnreadsFirst, (state, { showUnreadFirst }) => ({
    ...state,
    showUnreadsFirst: showUnreadFirst,
  })),
  on(updateWorkOrderListPageSize, (state, { pageSize }) => ({ ...state, pageSize })),
  on(updateWorkOrderListQuery, (state, query) => ({ ...state, query: query.trimStart() })),
  on(updateWorkOrderListFilters, (state, filters) => ({
    ...state,
    workOrderListFilters: Object.entries(filters ?? {}).reduce<FiltersByOrganization>(
      (all, [organization, entry]) =>
        entry ? { ...all, [organization]: entry } : without(all, organization),
      state.workOrderListFilters,
    ),
  })),
  on(nameWorkOrderListFilters, (state, { organization, savedFilters }) => {
    const { [organization]: filters, ...others } = state.workOrderListFilters;
    if (!filters) return state;
    const named = { ...filters, activeSavedFilters: savedFilters };
    return { ...state, workOrderListFilters: { ...others, [organization]: named } };
  }),
  on(updateWorkOrderListView, ({ view: _old, ...state }, view) =>
    view === DEFAULT_WORK_ORDER_LIST_VIEW ? state : { ...state, view },
  ),
);

export const useWorkOrderList = () =>
  useSelector((state: { workOrderList: WorkOrderList }) => state.workOrderList);
