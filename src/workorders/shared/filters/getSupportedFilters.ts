import type { OrganizationFlags } from "#/data/store/contextCache";
import type { WorkOrderListView } from "#/data/store/workOrderList";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";

/** The filters that the screen can show, in their order. The row for "tag" also edits "notTag", those for
 * "asset" and "location" the conditions over their trees. */
const offeredFilters = [
  "dueDate",
  "workOrderType",
  "tag",
  "status",
  "priority",
  "assignee",
  "team",
  "requesters",
  "asset",
  "location",
  "part",
  "vendor",
  "formFlagsFails",
] as const;

export type OfferedFilter = (typeof offeredFilters)[number];

type Flags = Pick<
  OrganizationFlags,
  "partsInventoryModule" | "flagFailFilteringEnabled" | "vendorModuleEnabled"
>;

/** Also those that the schedule has set: they go on narrowing the lists. */
export function getSupportedFilters(
  view: WorkOrderListView,
  flags: Flags,
  set: WorkOrderListFilters,
): OfferedFilter[] {
  const isCalendar = view === "CALENDAR";
  const conditions: Partial<Record<OfferedFilter, boolean | null | undefined>> = {
    part: isCalendar && flags.partsInventoryModule?.enabled,
    vendor: flags.vendorModuleEnabled,
    formFlagsFails: isCalendar && flags.flagFailFilteringEnabled,
  };
  return offeredFilters.filter((kind) => !(kind in conditions) || conditions[kind] || set[kind]);
}
