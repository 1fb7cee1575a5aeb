import type { WorkOrderRow } from "../data/rows";

export const DAY = 86_400_000;

export const startOfDay = (time: Date): string => new Date(new Date(time).setHours(0, 0, 0, 0)).toISOString();

/** A full-day due date carries its day's midnight and lasts until the day is over. */
export function isOverdue({ dueDate, status }: Pick<WorkOrderRow, "dueDate" | "status">, now: Date): boolean {
  if (!dueDate || status === "DONE") return false;
  return Date.parse(dueDate.date) + (dueDate.isFullDay ? DAY : 0) <= now.getTime();
}
