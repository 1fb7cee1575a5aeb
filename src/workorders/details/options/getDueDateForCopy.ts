import { isSameDay, set, startOfDay } from "date-fns";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { adjustFullDayCopy } from "#/i18n/dueDates";

type Due = WorkOrderFormDraft["dueDate"];

export function getDueDateForCopy(
  dueDate: Due,
  { isDone, requiresDueDate }: { isDone: boolean; requiresDueDate: boolean },
): Due {
  const now = new Date();
  const today = startOfDay(now);
  if (!dueDate?.date) return requiresDueDate ? { date: today.toISOString(), isFullDay: true } : dueDate;

  const { date: original, isFullDay } = dueDate;
  // A full day moves half a day earlier, unless that is the day before, as it is for this device's own midnight.
  const earlier = adjustFullDayCopy(original);
  const date = isFullDay && isSameDay(earlier, original) ? earlier : original;
  if (!isDone || new Date(original) >= now) return { date, isFullDay };
  return {
    date: set(date, {
      year: today.getFullYear(),
      month: today.getMonth(),
      date: today.getDate(),
    }).toISOString(),
    isFullDay,
  };
}
