import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";
import { type FilterKind, isFilterKind, workOrderFilterInfo } from "#/workorders/shared/filters/filterKinds";

/** The chosen values as keys, or only "all" or "none". A record, so that equal choices are equal in any order. */
export type Selection = Readonly<Record<string, true>>;

/** What the filter screen edits. */
export type FilterSelection = Partial<Record<FilterKind, Selection>> &
  Pick<WorkOrderListFilters, "title" | "assetNodes" | "locationNodes" | "customFields">;

export const ALL: Selection = { all: true };
export const NONE: Selection = { none: true };

/** Nothing is filtered. */
export const defaultFilters: FilterSelection = {
  ...Object.fromEntries(Object.keys(workOrderFilterInfo).map((kind) => [kind, ALL])),
  title: "",
  assetNodes: [],
  locationNodes: [],
  customFields: {},
};

export const makeSelection = (values: Iterable<string | number>): Selection =>
  Object.fromEntries(Array.from(values, (value) => [value, true]));

const getSelectedFiltersFromFilters = (
  filters: WorkOrderListFilters,
  kind: FilterKind,
): Selection | undefined => (filters[kind]?.length ? makeSelection(filters[kind]) : undefined);

/** Holds only the kinds that are filtered. Kinds that this version doesn't know are passed on. */
export const getSelectedFiltersFromProps = (filters: WorkOrderListFilters = {}): FilterSelection =>
  Object.entries(filters).reduce<FilterSelection>((selection, [kind, value]) => {
    if (!isFilterKind(kind)) return { ...selection, [kind]: value };
    const selected = getSelectedFiltersFromFilters(filters, kind);
    return selected ? { ...selection, [kind]: selected } : selection;
  }, {});

/** The keys of a record are texts: only the kind tells whether they stand for ids. */
function getChoices(kind: FilterKind, selection: Selection = {}): (string | number)[] {
  const keys = Object.keys(selection).filter((key) => key !== "all");
  return workOrderFilterInfo[kind].valueType === 0 && !selection.none ? keys.map(Number) : keys;
}

const isFilled = (value: unknown) =>
  typeof value === "object" && value !== null ? Object.keys(value).length > 0 : Boolean(value);

/** The filters as they are stored and saved: without the kinds that let everything through. */
export const getFiltersFromSelectedOptions = ({
  selectedFilterOptions,
}: {
  selectedFilterOptions: FilterSelection;
}): WorkOrderListFilters =>
  Object.entries(selectedFilterOptions).reduce<WorkOrderListFilters>((filters, [kind, value]) => {
    const stored = isFilterKind(kind) ? getChoices(kind, selectedFilterOptions[kind]) : value;
    return isFilled(stored) ? { ...filters, [kind]: stored } : filters;
  }, {});
