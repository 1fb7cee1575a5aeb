import { IWorkOrderType } from "#/data/schema.generated";
import type { StoredWorkOrderFilters } from "#/data/store/workOrderList";
import { makeSearch } from "#/i18n/strings";
import { makeDueDateTest } from "#/workorders/shared/filters/dueDateFilters";
import { getChosenIds, getChosenTexts } from "#/workorders/shared/filters/filterKinds";
import { getDueDate } from "#/workorders/shared/rows/getDueDate";

interface WithId {
  id: number;
}

/** What the filters look at. A list that wasn't loaded is absent. */
interface Filterable {
  title: string;
  seqId?: number | null;
  archivedAt?: string | null;
  status: string;
  priority: string;
  recurrence?: object | null;
  dueDate?: { date?: string | null; isFullDay: boolean } | null;
  asset?: WithId | null;
  location?: WithId | null;
  requester?: WithId | null;
  creator?: WithId | null;
  assignees?: readonly WithId[] | null;
  teams?: readonly WithId[] | null;
  tags?: readonly WithId[] | null;
  vendors?: readonly WithId[] | null;
}

/** An empty choice asks for work orders without a value. */
const matchesOne = <Value>(chosen: readonly Value[] | undefined, value: Value | null | undefined): boolean =>
  !chosen || (chosen.length === 0 ? value == null : value != null && chosen.includes(value));

const matchesSome = (
  chosen: readonly number[] | undefined,
  items: readonly WithId[] | null | undefined,
): boolean => {
  if (!chosen) return true;
  if (chosen.length === 0) return !items?.length;
  return !items || items.some(({ id }) => chosen.includes(id));
};

interface ChosenFilters {
  filters: StoredWorkOrderFilters;
  /** What is overdue or due today depends on it. */
  now: Date;
}

/** Gives the test for work orders that are on the device. Kinds that it can't test let everything through. */
function getWorkOrderFilter(typed: string, { filters, now }: ChosenFilters) {
  // As in the service's query, the stored text counts only while none is typed.
  const query = typed || (filters.title ?? "");
  const isNamedSo = makeSearch(query);
  const numberQuery = /\b#?(\d+)\b/.exec(query)?.[1];
  const chosen = {
    asset: getChosenIds(filters.asset),
    assignee: getChosenIds(filters.assignee),
    dueDate: getChosenTexts(filters.dueDate),
    location: getChosenIds(filters.location),
    notTag: getChosenIds(filters.notTag),
    priority: getChosenTexts(filters.priority),
    requesters: getChosenIds(filters.requesters),
    status: getChosenTexts(filters.status),
    tag: getChosenIds(filters.tag),
    team: getChosenIds(filters.team),
    vendor: getChosenIds(filters.vendor),
    workOrderType: getChosenTexts(filters.workOrderType),
  };
  const { assignee, team, notTag } = chosen;
  const type = chosen.workOrderType?.[0];
  const dueDate = chosen.dueDate?.[0];
  const isDue = dueDate === undefined ? () => true : makeDueDateTest(dueDate, now);

  const isForThem = ({ assignees, teams }: Filterable) => {
    const isForPeople = matchesSome(assignee, assignees);
    const isForTeams = matchesSome(team, teams);
    // Where people and teams are chosen, one of them is enough. "Nobody" and "no team" together mean "not assigned".
    return assignee && team && assignee.length + team.length > 0
      ? isForPeople || isForTeams
      : isForPeople && isForTeams;
  };

  return (workOrder: Filterable): boolean =>
    !workOrder.archivedAt &&
    (isNamedSo(workOrder.title) ||
      (numberQuery !== undefined && String(workOrder.seqId ?? "").startsWith(numberQuery))) &&
    !(type === IWorkOrderType.Reactive && workOrder.recurrence) &&
    !(type === IWorkOrderType.Proactive && !workOrder.recurrence) &&
    matchesOne(chosen.status, workOrder.status) &&
    matchesOne(chosen.priority, workOrder.priority) &&
    matchesOne(chosen.asset, workOrder.asset?.id) &&
    matchesOne(chosen.location, workOrder.location?.id) &&
    matchesOne(chosen.requesters, workOrder.requester?.id ?? workOrder.creator?.id) &&
    matchesSome(chosen.tag, workOrder.tags) &&
    matchesSome(chosen.vendor, workOrder.vendors) &&
    (!notTag || !workOrder.tags || !matchesSome(notTag, workOrder.tags)) &&
    isDue(getDueDate(workOrder)) &&
    isForThem(workOrder);
}

export const filterWorkOrders = <WorkOrder extends Filterable>(
  workOrders: readonly WorkOrder[],
  query: string,
  chosen: ChosenFilters = { filters: {}, now: new Date(0) },
): WorkOrder[] => workOrders.filter(getWorkOrderFilter(query, chosen));
