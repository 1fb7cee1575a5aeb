import type { IDateRangeInput, IWorkOrderQueryFilters } from "#/data/schema.generated";
import type { Database } from "../data/Database";
import type { WorkOrderRow } from "../data/rows";
import { isOverdue } from "../rules/dates";
import { teamIdsOf } from "../rules/workOrders";
import { isOneOf } from "./isOneOf";
import { contains } from "./sort";

type Test = (row: WorkOrderRow) => boolean;
type Ids = readonly number[] | null | undefined;

// An empty list of ids asks for the rows that have none.

const one = (ids: Ids, valueOf: (row: WorkOrderRow) => number | null): Test | null => {
  if (!ids) return null;
  const wanted = new Set<number | null>(ids);
  return ids.length === 0 ? (row) => valueOf(row) === null : (row) => wanted.has(valueOf(row));
};

const some = (ids: Ids, valuesOf: (row: WorkOrderRow) => readonly number[]): Test | null => {
  if (!ids) return null;
  const wanted = new Set(ids);
  return ids.length === 0
    ? (row) => valuesOf(row).length === 0
    : (row) => valuesOf(row).some((value) => wanted.has(value));
};

const within = (
  value: string | null | undefined,
  from: string | null | undefined,
  to: string | null | undefined,
) => value != null && (!from || value >= from) && (!to || value <= to);

/** Which work orders of an organization pass the filters; all conditions must hold. */
export function workOrderTest(
  db: Database,
  organizationId: number,
  filters: IWorkOrderQueryFilters,
  now: Date,
  dateRange?: IDateRangeInput | null,
): Test {
  const { statuses, priorities, not, dueDateInterval, type, hasDueDate } = filters;
  const tests: (Test | null | undefined | false)[] = [
    !filters.includeArchived && ((row) => (row.archivedAt !== null) === (filters.archived ?? false)),
    !filters.includeCanceled && ((row) => row.statusVariant === null),
    statuses && ((row) => isOneOf(statuses, row.status)),
    priorities && ((row) => isOneOf(priorities, row.priority)),
    one(filters.assets, ({ assetId }) => assetId),
    one(filters.locations, ({ locationId }) => locationId),
    one(filters.creators, ({ creatorId }) => creatorId),
    one(filters.requesters, ({ requesterId, creatorId }) => requesterId ?? creatorId),
    some(filters.tags, ({ tagIds }) => tagIds),
    some(filters.vendors, ({ vendorIds }) => vendorIds),
    some(filters.parts, ({ parts }) => parts.map(({ partId }) => partId)),
    some(filters.assetTypeIds ?? filters.assetTypes, (row) => db.assets.get(row.assetId)?.typeIds ?? []),
    some(filters.blueprints, (row) => [db.forms.get(row.formId)?.formTemplateId ?? 0].filter(Boolean)),
    labelled(filters.tagLabels, (row) => db.tags.many(row.tagIds)),
    labelled(filters.assetTypeLabels, (row) => db.types.many(db.assets.get(row.assetId)?.typeIds ?? [])),
    forWhom(db, organizationId, filters),
    type && type.length > 0 && ((row) => isOneOf(type, row.recurrence ? "PROACTIVE" : "REACTIVE")),
    hasDueDate != null && ((row) => (row.dueDate !== null) === hasDueDate),
    filters.isOverdue != null && ((row) => isOverdue(row, now) === filters.isOverdue),
    dueDateInterval && ((row) => within(row.dueDate?.date, dueDateInterval[0], dueDateInterval[1])),
    filters.isLastInRepeatChain && ((row) => !row.recurrence || row.status !== "DONE"),
    flagsAndFails(db, filters.formFlagsFails),
    tree(
      filters.assetJSON,
      ({ assetId }) => assetId,
      (id) => db.assets.get(id)?.parentId ?? null,
    ),
    tree(
      filters.locationJSON,
      ({ locationId }) => locationId,
      (id) => db.locations.get(id)?.parentId ?? null,
    ),
    ...(filters.customFields ?? []).map(customField),
    search(filters.searchQuery),
    dateRange &&
      ((row) =>
        within(row.status === "DONE" ? row.completedAt : row.createdAt, dateRange.from, dateRange.to)),
    ...excluded(not),
  ];
  const conditions = tests.filter((test) => !!test);
  return (row) => conditions.every((test) => test(row));
}

function labelled(
  labels: readonly string[] | null | undefined,
  itemsOf: (row: WorkOrderRow) => readonly { label: string }[],
): Test | null {
  if (!labels) return null;
  return (row) => {
    const items = itemsOf(row);
    return labels.length === 0 ? items.length === 0 : items.some(({ label }) => labels.includes(label));
  };
}

/** People and teams widen each other: what is assigned to either passes. */
function forWhom(db: Database, organizationId: number, filters: IWorkOrderQueryFilters): Test | null {
  const { assignees, teams, userIdsInTeams } = filters;
  const teamsOfUsers = userIdsInTeams?.flatMap((id) => teamIdsOf(db, id, organizationId)) ?? [];
  const isOfTheirTeams: Test = ({ teamIds }) => teamIds.some((id) => teamsOfUsers.includes(id));
  const tests = [
    some(assignees, ({ assigneeIds }) => assigneeIds),
    some(teams, ({ teamIds }) => teamIds),
    userIdsInTeams?.length ? isOfTheirTeams : null,
  ].filter((test) => test !== null);
  if (assignees?.length === 0 && teams?.length === 0) return (row) => tests.every((test) => test(row));
  return tests.length > 0 ? (row) => tests.some((test) => test(row)) : null;
}

function excluded(not: IWorkOrderQueryFilters["not"]): (Test | null | undefined | false)[] {
  if (!not) return [];
  const reverse = (test: Test | null): Test | null => test && ((row) => !test(row));
  const { statuses } = not;
  return [
    statuses && ((row) => !isOneOf(statuses, row.status)),
    reverse(some(not.tags, ({ tagIds }) => tagIds)),
    reverse(some(not.assignees, ({ assigneeIds }) => assigneeIds)),
    reverse(some(not.teams, ({ teamIds }) => teamIds)),
  ];
}

function flagsAndFails(db: Database, wanted: IWorkOrderQueryFilters["formFlagsFails"]): Test | null {
  if (!wanted) return null;
  return (row) => {
    const values = db.forms
      .get(row.formId)
      ?.rows.flatMap(({ type, value }) => (type === "RADIO_STANDARD_TEST" && value ? value : []));
    const hasFlags = values?.includes("FLAG") ?? false;
    const hasFails = values?.includes("FAIL") ?? false;
    const matches: Record<`${typeof wanted}`, boolean> = {
      FAILS_ONLY: hasFails,
      FLAGS_ONLY: hasFlags,
      FLAGS_AND_FAILS: hasFlags && hasFails,
      FLAGS_OR_FAILS: hasFlags || hasFails,
      NO_FAILS_NO_FLAGS: !hasFlags && !hasFails,
    };
    return matches[wanted];
  };
}

/** Conditions over a tree: {"filters":[{"op":"in","key":"id","values":[4,9]}]}. What lies below a chosen node passes. */
function tree(
  json: string | null | undefined,
  idOf: (row: WorkOrderRow) => number | null,
  parentOf: (id: number) => number | null,
): Test | null {
  if (!json) return null;
  const chosen = readNodes(json);
  if (!chosen) return null;
  return (row) => {
    let id = idOf(row);
    if (chosen.length === 0) return id === null;
    while (id !== null) {
      if (chosen.includes(id)) return true;
      id = parentOf(id);
    }
    return false;
  };
}

function readNodes(json: string): number[] | null {
  try {
    const { filters }: { filters?: { op?: string; key?: string; values?: number[] }[] } = JSON.parse(json);
    const condition = filters?.find(({ op, key }) => op === "in" && key === "id");
    return Array.isArray(condition?.values) ? condition.values : null;
  } catch {
    return null;
  }
}

function customField({
  between,
  exists,
}: {
  between?: readonly (string | null)[] | null;
  exists?: boolean | null;
}): Test {
  return ({ customFieldValues }) => {
    const values = customFieldValues.flatMap(({ value }) => value || []);
    if (exists != null && values.length > 0 !== exists) return false;
    return !between || values.some((value) => within(value, between[0], between[1]));
  };
}

function search(query: string | null | undefined): Test | null {
  const text = query?.trim();
  if (!text) return null;
  const number = /\b#?(\d+)\b/.exec(text)?.[1];
  return (row) =>
    contains(row.title, text) ||
    contains(row.description, text) ||
    (number !== undefined && String(row.seqId).startsWith(number));
}
