import { IWorkOrderStatus } from "#/data/schema.generated";
import { getValue } from "#/i18n/dates";
import { isWorkOrderOverdue } from "#/i18n/dueDates";
import type { ColorName } from "#/theme/Colors";
import type { ICalendarEventWorkOrderFragment } from "#/workorders/list/calendar/CalendarEventWorkOrderFragment.generated";
import type { IWorkOrderCalendarEventFragment } from "#/workorders/list/calendar/WorkOrderCalendarEvent.generated";
import { getDueDate } from "#/workorders/shared/rows/getDueDate";
import { PLANNED } from "#/workorders/shared/status/statuses";

export type CalendarWorkOrder = Omit<ICalendarEventWorkOrderFragment, "status" | "__typename"> & {
  /** A planned occurrence has the id of the work order that it repeats. */
  id: number;
  status: IWorkOrderStatus | typeof PLANNED;
};

/** The work orders of each day, by the day's key: existing ones first, then planned ones. */
export function groupByDay(
  events: readonly IWorkOrderCalendarEventFragment[],
): ReadonlyMap<string, CalendarWorkOrder[]> {
  const days = new Map<string, { existing: CalendarWorkOrder[]; planned: CalendarWorkOrder[] }>();
  for (const event of events) {
    if (!("workOrder" in event)) continue;
    const key = getValue(event.date);
    const day = days.get(key) ?? { existing: [], planned: [] };
    days.set(key, day);
    const { workOrder } = event;
    if ("originalId" in workOrder) {
      const { originalId, ...planned } = workOrder;
      day.planned.push({ ...planned, id: originalId, status: PLANNED });
      // One that is due on the day of its creation comes twice.
    } else if (!day.existing.some(({ id }) => id === workOrder.id)) day.existing.push(workOrder);
  }
  return new Map(Array.from(days, ([key, { existing, planned }]) => [key, [...existing, ...planned]]));
}

interface Marks {
  dots: ColorName[];
  isOverdue: boolean;
}

/** The dots of a day. The selected day and overdue ones are filled with colour: there, open work gets a white dot. */
export function getMarks(workOrders: readonly CalendarWorkOrder[], isSelected: boolean, now: Date): Marks {
  const existing = workOrders.filter(({ status }) => status !== PLANNED);
  const isOverdue = workOrders.some(
    (workOrder) =>
      workOrder.status !== PLANNED && isWorkOrderOverdue(workOrder.status, getDueDate(workOrder), now),
  );
  const dots: ColorName[] = [];
  if (existing.length > 0) {
    const isDone = existing.every(({ status }) => status === IWorkOrderStatus.Done);
    const openColor = isSelected || isOverdue ? "white" : "textEmphasis";
    dots.push(isDone ? "success" : openColor);
  }
  if (existing.length < workOrders.length) dots.push("mediumGray");
  return { dots, isOverdue };
}
