/*
 * Turns stored filters, the typed text and a given moment into the input of the service's work
 * order query. Lists of choices pass through getChosenIds or getChosenTexts, which give undefined
 * where nothing is filtered and an empty list for "none"; choices from an enumeration are then
 * matched against its members. Date presets, for the due date as well as for custom fields, become
 * bounds worked out from the moment that the caller passes.
 */
import { endOfDay, startOfDay } from "date-fns";
import {
  IWorkOrderFormFlagsFailsFilter,
  IWorkOrderPriority,
  IWorkOrderStatus,
  IWorkOrderType,
  type IWorkOrderCustomFieldFilter,
  type IWorkOrderQueryFilters,
} from "#/data/schema.generated";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";
import { dueDateFilterToGqlFilter, getPresetInterval } from "#/workorders/shared/filters/dueDateFilters";
import { getChosenIds, getChosenTexts, isNoneFilters } from "#/workorders/shared/filters/filterKinds";

/** The service refuses a query with a value that it doesn't know. */
const getMembers = <Member extends string>(
  enumeration: Readonly<Record<string, Member>>,
  choices: string[] | undefined,
): Member[] | undefined => {
  // Undefined stays undefined, so an unfiltered kind sets no condition. ["OPEN", "LOST"] gives
  // ["OPEN"]; the result follows the order of the enumeration, not that of the choices.
  const chosen = getChosenTexts(choices);
  return chosen && Object.values(enumeration).filter((member) => chosen.includes(member));
};

/**
 * An absent and an empty list both give undefined, so no condition text is sent for them.
 */
const toJSON = (nodes: WorkOrderListFilters["assetNodes"]) =>
  nodes?.length ? JSON.stringify({ filters: nodes }) : undefined;

function getDateCondition(preset: string, now: Date): IWorkOrderCustomFieldFilter {
  // Days, not moments: a bound that moves with the clock would make every query a new one.
  if (preset === "past") return { between: [null, startOfDay(now).toISOString()] };
  // "past" ends where today begins and this starts where today ends, so a moment in the middle of
  // today meets neither.
  if (preset === "future") return { between: [endOfDay(now).toISOString(), null] };
  if (preset === "has-date") return { exists: true };
  if (preset === "no-date") return { exists: false };
  // The other presets are shared with the due-date filter. An unknown one adds nothing to the
  // condition.
  const between = getPresetInterval(preset, now);
  return between ? { between } : {};
}

/**
 * The preset is taken out, and what it stands for is spread last, so it wins over bounds stored
 * beside it: { fieldId: 4, date: "today" } becomes { fieldId: 4, between: [...] }.
 */
const convertCustomField = (
  { date, ...condition }: NonNullable<WorkOrderListFilters["customFields"]>[string],
  now: Date,
): IWorkOrderCustomFieldFilter =>
  date === undefined ? condition : { ...condition, ...getDateCondition(date, now) };

/** What to ask the service for. */
export function convertFiltersToGraphQLFilters(
  filters: WorkOrderListFilters,
  searchQuery: string | undefined,
  now: Date,
): IWorkOrderQueryFilters {
  // Kept apart because undefined must leave out the whole "not", while the empty list of "none" is
  // truthy and gives { tags: [] }.
  const notTags = getChosenIds(filters.notTag);
  const customFields = Object.values(filters.customFields ?? {}).map((field) =>
    convertCustomField(field, now),
  );
  // formFlagsFails takes a single value: "none" has a member of its own, and otherwise the first
  // match in the enumeration's order is sent.
  return {
    assets: getChosenIds(filters.asset),
    assetTypeIds: getChosenIds(filters.assetTypeId),
    assetTypeLabels: getChosenTexts(filters.assetTypeLabel),
    assignees: getChosenIds(filters.assignee),
    blueprints: getChosenIds(filters.blueprint),
    creators: getChosenIds(filters.creator),
    locations: getChosenIds(filters.location),
    parts: getChosenIds(filters.part),
    priorities: getMembers(IWorkOrderPriority, filters.priority),
    requesters: getChosenIds(filters.requesters),
    statuses: getMembers(IWorkOrderStatus, filters.status),
    tags: getChosenIds(filters.tag),
    tagLabels: getChosenTexts(filters.tagLabel),
    teams: getChosenIds(filters.team),
    vendors: getChosenIds(filters.vendor),
    type: getMembers(IWorkOrderType, filters.workOrderType),
    not: notTags && { tags: notTags },
    ...dueDateFilterToGqlFilter(getChosenTexts(filters.dueDate), now),
    formFlagsFails: isNoneFilters(filters.formFlagsFails)
      ? IWorkOrderFormFlagsFailsFilter.NoFailsNoFlags
      : getMembers(IWorkOrderFormFlagsFailsFilter, filters.formFlagsFails)?.[0],
    assetJSON: toJSON(filters.assetNodes),
    locationJSON: toJSON(filters.locationNodes),
    customFields: customFields.length > 0 ? customFields : undefined,
    // The stored text counts only while none is typed.
    searchQuery: !searchQuery && filters.title ? filters.title : searchQuery,
  };
}
