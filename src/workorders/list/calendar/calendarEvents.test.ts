import { expect, test } from "vitest";
import { createCache } from "#/data/graphql/createCache";
import { IWorkOrderPriority, IWorkOrderStatus } from "#/data/schema.generated";
import { getMarks, groupByDay } from "#/workorders/list/calendar/calendarEvents";
import type { IWorkOrderCalendarEventFragment } from "#/workorders/list/calendar/WorkOrderCalendarEvent.generated";
import { WorkOrderCalendarQueryDocument } from "#/workorders/list/calendar/WorkOrderCalendarQuery.generated";

const now = new Date("2026-05-10T12:00");

const { Open, Done } = IWorkOrderStatus;

const makeEvent = (id: number, date: string, status: IWorkOrderStatus, isPlanned = false) => ({
  date: new Date(date).toISOString(),
  workOrder: {
    ...(isPlanned ? { originalId: id } : { id }),
    title: `Pump ${id}`,
    priority: IWorkOrderPriority.None,
    status,
    dueDate: { date: new Date(date).toISOString(), isFullDay: false },
    createdAt: "2026-01-01",
    updatedAt: "2026-01-01",
  },
});

const days = groupByDay([
  makeEvent(9, "2026-05-20T08:00", Open, true),
  makeEvent(1, "2026-05-20T23:30", Open),
  makeEvent(2, "2026-05-02T08:00", Open),
  makeEvent(3, "2026-05-02T08:00", Done),
  makeEvent(4, "2026-05-03T08:00", Done),
  makeEvent(9, "2026-05-04T08:00", Open, true),
  { date: "2026-05-05T12:00:00.000Z", description: "Inventory" },
]);

test("a day lists existing work orders first, then planned ones with the id of the work order that they repeat", () => {
  expect(days.get("2026-05-20")?.map(({ id, status }) => [id, status])).toEqual([
    [1, "OPEN"],
    [9, "PLANNED"],
  ]);
  expect(days.has("2026-05-05")).toBe(false);
});

test.each([
  ["open and planned ones", "2026-05-20", false, ["textEmphasis", "mediumGray"], false],
  ["open ones on the selected day", "2026-05-20", true, ["white", "mediumGray"], false],
  ["an overdue one beside a done one", "2026-05-02", false, ["white"], true],
  ["done ones alone", "2026-05-03", false, ["success"], false],
  ["planned ones, which are never overdue", "2026-05-04", false, ["mediumGray"], false],
])("the calendar marks %s", (_, day, isSelected, dots, isOverdue) => {
  expect(getMarks(days.get(day) ?? [], isSelected, now)).toEqual({ dots, isOverdue });
});

const dueOn = (day: string) => {
  const { date, workOrder } = makeEvent(9, `${day}T08:00`, Open);
  const { title, priority, status, dueDate, createdAt, updatedAt } = workOrder;
  const fields = {
    title,
    priority,
    status,
    dueDate,
    createdAt,
    updatedAt,
    seqId: 9,
    statusVariant: null,
    archivedAt: null,
  };
  return { date, fields: { __typename: "WorkOrder" as const, ...fields } };
};

test("in the cache, a planned occurrence doesn't change the due date of the work order that it repeats", () => {
  const [real, planned] = [dueOn("2026-05-04"), dueOn("2026-05-20")];
  const events: IWorkOrderCalendarEventFragment[] = [
    { __typename: "WorkOrderCalendarWorkOrderEvent", date: real.date, workOrder: { ...real.fields, id: 9 } },
    {
      __typename: "WorkOrderCalendarPlannedWorkOrderEvent",
      date: planned.date,
      workOrder: { ...planned.fields, originalId: 9 },
    },
  ];
  const cache = createCache();
  const query = {
    query: WorkOrderCalendarQueryDocument,
    variables: { from: "2026-05-01", to: "2026-05-31" },
  };
  cache.writeQuery({
    ...query,
    data: { me: { id: 1, organization: { id: 1, workOrderCalendar: { events } } } },
  });
  const cached = groupByDay(cache.readQuery(query)?.me?.organization?.workOrderCalendar?.events ?? []);
  expect(getMarks(cached.get("2026-05-04") ?? [], false, now).isOverdue).toBe(true);
});
