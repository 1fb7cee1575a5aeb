import { endOfDay, endOfMonth, startOfDay, startOfMonth } from "date-fns";

/** The first moment of the first day, and the last moment of the last one. */
export type DateRange = readonly [start: Date, end: Date];

export const getMonthRange = (date: Date): DateRange => [startOfMonth(date), endOfMonth(date)];

/** A tap outside the range moves its nearer end there; one inside starts a new range with that day alone. */
export function getRangeAfterTap([start, end]: DateRange, day: Date): DateRange {
  const dayStart = startOfDay(day);
  const dayEnd = endOfDay(day);
  if (dayStart < start) return [dayStart, end];
  if (dayEnd > end) return [start, dayEnd];
  return [dayStart, dayEnd];
}
