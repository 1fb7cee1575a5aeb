/*
 * Works out how long before its due date a work order may start, which offset to propose and which
 * ones to list, all in hours and all from the recurrence. The list is built from the maximum, so
 * the two change together.
 */
import { IRecurrenceType } from "#/data/schema.generated";
import type { RecurrenceDraft } from "#/data/store/workOrderForm";
import { getStartDateFromDueDateAndHours } from "#/i18n/dueDates";
import type { I18n } from "#/i18n/i18n";
import type { Choice } from "#/ui/sheets/ChoiceSheet";

const HOURS_PER_DAY = 24;
const SECONDS_PER_HOUR = 3600;
const LONG_OFFSETS_IN_DAYS = [45, 60, 90, 120, 150, 180];

/**
 * Two chosen weekdays can be a day apart whatever the interval, so such a weekly recurrence is
 * treated like a daily one.
 */
const comesWithinDays = ({ type, precision }: RecurrenceDraft) =>
  type === IRecurrenceType.Daily || (type === IRecurrenceType.Weekly && (precision?.length ?? 0) > 1);

/** An occurrence can't start before the previous one is due. A work order that doesn't repeat counts as monthly. */
export function getMaximumStartHoursFromDueDate(recurrence: RecurrenceDraft | null): number {
  if (recurrence && comesWithinDays(recurrence)) return 12;
  const interval = recurrence?.interval ?? 1;
  switch (recurrence?.type) {
    case IRecurrenceType.Weekly:
      return 7 * interval * HOURS_PER_DAY;
    case IRecurrenceType.Yearly:
      return 180 * HOURS_PER_DAY;
    case IRecurrenceType.Periodically:
      // Part of an hour is dropped: 1800 seconds give 0, 5400 give 1.
      return Math.floor(interval / SECONDS_PER_HOUR);
    default:
      // Also serves null, with an interval of 1: 30 * 24 = 720. Longer intervals stop at six
      // months, so 8 gives 4320 just as 6 does.
      return 30 * Math.min(interval, 6) * HOURS_PER_DAY;
  }
}

export function getDefaultChoiceStartHoursFromDueDate(recurrence: RecurrenceDraft | null): number {
  if (recurrence?.type === IRecurrenceType.Periodically)
    return (recurrence.interval ?? 0) > SECONDS_PER_HOUR ? 1 : 0;
  return recurrence && comesWithinDays(recurrence) ? 8 : HOURS_PER_DAY;
}

/**
 * Zero or a negative number gives an empty list.
 */
export const countTo = (last: number): number[] => Array.from({ length: last }, (_, index) => index + 1);

/** The offsets to choose from, in hours. The current one is always among them. */
export function getStartDateOptions(
  { t }: I18n,
  recurrence: RecurrenceDraft | null,
  current: number,
  getLabel = (label: string) => label,
): Choice<number>[] {
  const inHours = (value: number) => ({ value, label: getLabel(t("dates::countHour", { count: value })) });
  const inDays = (value: number) => ({
    value,
    label: getLabel(t("dates::countDay", { count: Math.round(value / HOURS_PER_DAY) })),
  });
  const max = getMaximumStartHoursFromDueDate(recurrence);
  const maxDays = Math.round(max / HOURS_PER_DAY);
  const days = [...countTo(30), ...LONG_OFFSETS_IN_DAYS].filter((count) => count <= maxDays);
  // A maximum of 36 hours rounds to 2 days, so 48 is listed too, and StartDatePicker cuts it to 36
  // on Done. With at most one day, 12 hours or more give the four fixed steps; less gives each
  // hour below the maximum, so 6 ends at 5.
  const options =
    maxDays > 1
      ? [inHours(12), ...days.map((count) => inDays(count * HOURS_PER_DAY))]
      : (max >= 12 ? [2, 4, 8, 12] : countTo(max - 1)).map(inHours);
  if (options.some(({ value }) => value === current)) return options;
  // An offset that isn't listed goes on top with its exact value, in hours up to 48 and in rounded
  // days above.
  return [current > 2 * HOURS_PER_DAY ? inDays(current) : inHours(current), ...options];
}

/** The form shows an offset of 0 as "no start date", so that is what is sent. */
export const getStartDate = (
  dueDate: string | null | undefined,
  hours: number | null | undefined,
): string | null => (dueDate && getStartDateFromDueDateAndHours(dueDate, hours || -1)?.toISOString()) || null;
