/*
 * Defines the due-date presets and gives each its meaning twice: as a condition for the service
 * and as a test for work orders on the device. The test is built from the service's condition, so
 * a change to a preset's days reaches both. Bounds are whole days in the device's time zone,
 * written as ISO texts, and custom fields with dates use the same ones through getPresetInterval.
 */
import { addDays, endOfDay, endOfMonth, startOfDay, startOfMonth } from "date-fns";
import type { IWorkOrderQueryFilters } from "#/data/schema.generated";
import { type DueDate, isOverdue } from "#/i18n/dueDates";
import type { Translate } from "#/i18n/Translate";

/**
 * The keys are the values that get stored, so a renamed key would turn stored filters into unknown
 * presets. The choices are listed in this order.
 */
const dueDateFilters = {
  overdue: "workOrders::overdue",
  "no-due-date": "workOrders::dueDateFilters.noDueDate",
  today: "common::dates.today",
  tomorrow: "common::dates.tomorrow",
  "seven-days": "workOrders::dueDateFilters.next7Days",
  "thirty-days": "workOrders::dueDateFilters.next30Days",
  month: "workOrders::dueDateFilters.thisMonth",
  "has-due-date": "workOrders::dueDateFilters.hasDueDate",
} as const;

/** The choices of the due-date filter. */
export const getDueDateFilters = ({ t }: { t: Translate }): { value: string; label: string }[] =>
  Object.entries(dueDateFilters).map(([value, key]) => ({ value, label: t(key) }));

/**
 * Both days count: with 0 and 7 on 1 March, the interval runs from the start of 1 March to the end
 * of 8 March.
 */
const getDays = (first: number, last: number) => (now: Date) =>
  [startOfDay(addDays(now, first)), endOfDay(addDays(now, last))] as const;

/**
 * Presets that stand for no days, such as "overdue", are absent and give undefined.
 */
const intervals: Record<string, ((now: Date) => readonly [Date, Date]) | undefined> = {
  today: getDays(0, 0),
  tomorrow: getDays(1, 1),
  "seven-days": getDays(0, 7),
  "thirty-days": getDays(0, 30),
  // The days of the month that have already passed are included.
  month: (now) => [startOfMonth(now), endOfMonth(now)],
};

/** The first and the last moment of the days that a preset stands for, by the device's clock. */
export const getPresetInterval = (preset: string, now: Date): string[] | undefined =>
  intervals[preset]?.(now).map((bound) => bound.toISOString());

type DueDateQuery = Pick<IWorkOrderQueryFilters, "isOverdue" | "hasDueDate" | "dueDateInterval">;

/** What to ask the service for. An unknown preset sets no condition. */
export function dueDateFilterToGqlFilter(
  preset: string | readonly string[] | undefined,
  now: Date,
): DueDateQuery {
  // Only the first choice counts. An empty list gives undefined and so sets no condition.
  const value = typeof preset === "string" ? preset : preset?.[0];
  if (value === undefined) return {};
  if (value === "overdue") return { isOverdue: true };
  if (value === "has-due-date") return { hasDueDate: true };
  if (value === "no-due-date") return { hasDueDate: false };
  const dueDateInterval = getPresetInterval(value, now);
  return dueDateInterval ? { dueDateInterval } : {};
}

/** The same test for work orders that are on the device. */
export function makeDueDateTest(preset: string, now: Date): (dueDate: DueDate | undefined) => boolean {
  const query = dueDateFilterToGqlFilter(preset, now);
  // Both bounds stay undefined for a preset without an interval, and the last check below then
  // fails.
  const [from, to] = (query.dueDateInterval ?? []).map((bound) => Date.parse(bound ?? ""));
  return (dueDate) => {
    // This comes first because it alone accepts a missing due date; the checks after the next line
    // can rely on having one.
    if (query.hasDueDate === false) return !dueDate;
    if (!dueDate) return false;
    if (query.hasDueDate) return true;
    if (query.isOverdue) return isOverdue(dueDate, now);
    const time = new Date(dueDate.date).getTime();
    return from !== undefined && to !== undefined && time >= from && time <= to;
  };
}
