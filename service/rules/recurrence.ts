import { addYears } from "date-fns";
import type { Recurrence, WorkOrderRow } from "../data/rows";
import { isOverdue } from "./dates";

const WEEK = 7;

/** The hours from people's midnight. It may lie in the day before here; so much later it doesn't, wherever they are. */
const EARLY_AFTERNOON = 13;

/** By the clock on the wall: some days have 23 or 25 hours. */
const addHours = (time: Date, hours: number) => new Date(new Date(time).setHours(time.getHours() + hours));

/** The next date after the given one on which something repeats. */
function nextOccurrence({ type, interval, precision }: Omit<Recurrence, "id">, from: Date): Date {
  const next = new Date(from);
  const step = Math.max(interval, 1);
  switch (type) {
    case "PERIODICALLY":
      return new Date(from.getTime() + step * 1000);
    case "YEARLY":
      return addYears(from, step);
    case "MONTHLY": {
      const wanted = precision[0] ?? from.getDate();
      const getDay = (month: number) => {
        const lastDay = new Date(from.getFullYear(), month + 1, 0).getDate();
        return Math.min(wanted, lastDay);
      };
      const isThisMonth = getDay(from.getMonth()) > from.getDate();
      const month = from.getMonth() + (isThisMonth ? 0 : step);
      next.setMonth(month, getDay(month));
      return next;
    }
    case "DAILY":
    case "WEEKLY": {
      const usualDays = type === "DAILY" ? [0, 1, 2, 3, 4, 5, 6] : [from.getDay()];
      const days = precision.length > 0 ? precision : usualDays;
      const later = days.filter((day) => day > from.getDay()).toSorted((a, b) => a - b)[0];
      const first = Math.min(...days);
      const weeks = type === "WEEKLY" ? step : 1;
      next.setDate(
        from.getDate() + (later === undefined ? weeks * WEEK - from.getDay() + first : later - from.getDay()),
      );
      return next;
    }
    default:
      return type satisfies never;
  }
}

/** The due date after this one. If `now` is given, one that isn't overdue by then. */
export function nextDueDate(
  recurrence: Recurrence,
  { date, isFullDay }: NonNullable<WorkOrderRow["dueDate"]>,
  now = new Date(0),
) {
  const later = isFullDay ? EARLY_AFTERNOON : 0;
  const due = new Date(date);
  // What has no days of its own is counted from the hour at which it was done late.
  let next = addHours(recurrence.type === "PERIODICALLY" && now > due ? now : due, later);
  let dueDate;
  do {
    next = nextOccurrence(recurrence, next);
    dueDate = { date: addHours(next, -later).toISOString(), isFullDay };
  } while (isOverdue({ dueDate, status: "OPEN" }, now));
  return dueDate;
}
