import type { WorkOrderRow } from "../data/rows";

export const DAY = 86_400_000;

export const startOfDay = (time: Date): string => new Date(new Date(time).setHours(0, 0, 0, 0)).toISOString();

/** A full-day due date carries its day's midnight and lasts until the day is over. */
export function isOverdue({ dueDate, status }: WorkOrderRow, now: Date): boolean {
  if (!dueDate || status === "DONE") return false;
  return dueDate.date < (dueDate.isFullDay ? startOfDay(now) : now.toISOString());
}
