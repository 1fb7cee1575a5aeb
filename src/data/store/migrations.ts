import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { inOrganization, NEW_FORM_ID } from "#/data/store/createFormSlice";
import { IWorkOrderPriority, IWorkOrderStatus } from "#/data/schema.generated";

/** What an earlier version stored; nothing about it is certain. */
type Stored = Record<string, unknown>;

const isRecord = (value: unknown): value is Stored =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** A failure is reported and leaves the state as it was: a person who has updated must not lose everything. */
const safely =
  (name: string, migrate: (state: Stored) => Stored) =>
  (state: Stored): Stored => {
    try {
      return migrate(state);
    } catch (error) {
      logErrorAndGetMessage(error, name);
      return state;
    }
  };

/** There was one stopwatch; now each work order has its own. */
function giveWorkOrdersTheirStopwatch(state: Stored): Stored {
  const { stopwatch } = state;
  if (!isRecord(stopwatch) || !isRecord(stopwatch.workOrderTimeForm)) return state;
  const { workOrderId } = stopwatch.workOrderTimeForm;
  return { ...state, stopwatch: workOrderId ? { [String(workOrderId)]: stopwatch } : {} };
}

const toList = (value: unknown): unknown[] => {
  if (!Array.isArray(value)) throw new TypeError("Not a list.");
  return value;
};
const ids = (value: unknown) => (toList(value).length > 0 ? value : ["none"]);
const members = <Member extends string>(value: unknown, all: Record<string, Member>) =>
  toList(value).flatMap((name) => Object.values(all).filter((member) => member === name));

/** Old field → new field and what becomes of its value. */
const filterFields: Record<string, [field: string, convert: (value: unknown) => unknown]> = {
  assets: ["asset", ids],
  assignees: ["assignee", ids],
  locations: ["location", ids],
  notTags: ["notTag", ids],
  tags: ["tag", ids],
  teams: ["team", ids],
  vendors: ["vendor", ids],
  priorities: [
    "priority",
    (value) => (toList(value).length > 0 ? members(value, IWorkOrderPriority) : [IWorkOrderPriority.None]),
  ],
  statuses: ["status", (value) => members(value, IWorkOrderStatus)],
  dueDate: ["dueDate", (value) => [value]],
  requesters: ["requesters", (value) => value],
  types: ["workOrderType", (value) => [value === "REACTIVE" ? "REACTIVE" : "PROACTIVE"]],
};

function convertFilters(old: Stored): Stored {
  const filters: Stored = {};
  for (const [name, value] of Object.entries(old)) {
    const [field, convert] = filterFields[name] ?? [];
    if (!field || !convert || value === null || value === undefined || value === "") continue;
    try {
      filters[field] = convert(value);
    } catch (error) {
      logErrorAndGetMessage(error, `migration:2:${name}`);
    }
  }
  return filters;
}

/** The filters of the work-order list took the form in which the service saves them. */
function renameWorkOrderFilters(state: Stored): Stored {
  const { workOrderList } = state;
  if (!isRecord(workOrderList) || !isRecord(workOrderList.organizationFilters)) return state;
  const converted = Object.entries(workOrderList.organizationFilters)
    .map(([organizationId, old]) => [organizationId, isRecord(old) ? convertFilters(old) : {}] as const)
    .filter(([, filters]) => Object.keys(filters).length > 0);
  const workOrderListFilters = { default: {}, ...Object.fromEntries(converted) };
  return { ...state, workOrderList: { ...workOrderList, workOrderListFilters } };
}

/** Drafts of new entities and the last known contexts were stored without the organization to which they belong. */
export function nameOrganization(state: Stored, organizationId: number): Stored {
  const name = (value: unknown) =>
    isRecord(value) && !("organizationId" in value) ? { organizationId, value } : value;

  const slices = Object.entries(state).map(([slice, stored]) => {
    if (!isRecord(stored)) return [slice, stored];
    if (slice === "contextCache")
      return [slice, Object.fromEntries(Object.entries(stored).map(([key, value]) => [key, name(value)]))];
    const { [NEW_FORM_ID]: draft, ...others } = stored;
    if (!slice.endsWith("Form") || !draft) return [slice, stored];
    return [slice, { [inOrganization(NEW_FORM_ID, organizationId)]: draft, ...others }];
  });
  return Object.fromEntries(slices);
}

/** Drafts of new time and cost entries were stored without the person who enters them. */
export function namePerson(state: Stored, userId: number): Stored {
  const name = (drafts: unknown) =>
    Object.fromEntries(
      Object.entries(Object(drafts)).map(([id, draft]) => [/^\d+$/.test(id) ? `${id}-${userId}` : id, draft]),
    );
  const { workOrderTimeForm, workOrderExpenditureForm } = state;
  return {
    ...state,
    workOrderTimeForm: name(workOrderTimeForm),
    workOrderExpenditureForm: name(workOrderExpenditureForm),
  };
}

/** By the version that they lead to. */
export const migrations = {
  1: safely("migration:1", giveWorkOrdersTheirStopwatch),
  2: safely("migration:2", renameWorkOrderFilters),
};
