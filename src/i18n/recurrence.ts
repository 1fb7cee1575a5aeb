import { format } from "date-fns";
import { IRecurrenceType } from "#/data/schema.generated";
import { getWeekDays } from "#/i18n/calendarNames";
import type { DateValue } from "#/i18n/dates";
import { type I18n, ObjectCount } from "#/i18n/i18n";
import { formatOrdinalNumber, showNumber } from "#/i18n/numbers";
import { capitalizeFirstLetter } from "#/i18n/strings";

export interface Recurrence {
  type?: IRecurrenceType | null;
  /** Weeks, months or years; seconds for the periodic type. */
  interval?: number | null;
  /** Weekdays from 0 (Sunday), or one day of the month. */
  precision?: readonly number[] | null;
}

/** Where a month has no such day, its last day stands in. */
const LAST_DAY_OF_EVERY_MONTH = 28;

function formatMonthly(i18n: I18n, interval: number, day: number): string {
  const { t } = i18n;
  const ordinal = formatOrdinalNumber(i18n, day);
  return t("dates::recurrence.everyMonthOnDay", {
    monthCount:
      interval > 1
        ? t("dates::recurrence.countMonths", { monthCount: interval })
        : t("dates::timeUnits.month", { count: ObjectCount.ONE }),
    dayStringOrLastDay: day > LAST_DAY_OF_EVERY_MONTH ? `${ordinal} ${t("dates::orLast")}` : ordinal,
  });
}

function formatPeriodic({ t }: I18n, seconds: number): string {
  const minutes = Math.round(seconds / 6) / 10;
  return t("dates::recurrence.everyMinuteCount", {
    minuteCount:
      minutes === 1
        ? t("dates::timeUnits.minute", { count: ObjectCount.ONE })
        : t("dates::recurrence.countMinutes", { minuteCount: showNumber(minutes) }),
  });
}

function formatDayList(i18n: I18n, days: readonly number[]): string {
  const { t } = i18n;
  const list = days.join();
  if (list === "0,6") return t("dates::frequencies.weekendDays");
  if (list === "1,2,3,4,5") return t("dates::frequencies.weekdays");
  const names = getWeekDays(i18n);
  const chosen = days.flatMap((day) => names[day] ?? []);
  const lastDay = chosen.pop() ?? "";
  return chosen.length === 0
    ? lastDay
    : t("dates::recurrence.multipleDays", { dayNames: chosen.join(", "), lastDay });
}

function formatWeekly(i18n: I18n, interval: number, days: readonly number[]): string {
  const { t } = i18n;
  if (days.length === 7 && interval <= 1) return t("dates::frequencies.everyDay");
  return t("dates::recurrence.everyWeek", {
    weekCount:
      interval > 1
        ? t("dates::recurrence.countWeeks", { weekCount: interval })
        : t("dates::timeUnits.week", { count: ObjectCount.ONE }),
    dayListString: formatDayList(i18n, days),
  });
}

function formatYearly({ t, dateLocale }: I18n, interval: number, date: DateValue | null | undefined): string {
  const onDate =
    date &&
    t("dates::recurrence.onDate", {
      dayOfMonth: format(date, "d", { locale: dateLocale }),
      month: format(date, "MMMM", { locale: dateLocale }),
    });
  const formattedDate = onDate ? ` ${onDate}` : "";
  return interval > 1
    ? t("dates::recurrence.everyYears", { yearCount: interval, formattedDate })
    : t("dates::recurrence.everyYear", { formattedDate });
}

/** The rule in words ("every 2 weeks on Monday"). The date gives a yearly rule its day. */
export function formatRecurrenceRaw(
  i18n: I18n,
  { type, interval, precision }: Recurrence,
  date?: DateValue | null,
): string {
  const count = interval ?? 0;
  switch (type) {
    case IRecurrenceType.Daily:
      // Other clients can limit it to weekdays.
      return precision?.length ? formatWeekly(i18n, 1, precision) : i18n.t("dates::frequencies.everyDay");
    case IRecurrenceType.Weekly:
      return formatWeekly(i18n, count, precision ?? []);
    case IRecurrenceType.Monthly:
      return formatMonthly(i18n, count, precision?.[0] ?? 1);
    case IRecurrenceType.Yearly:
      return formatYearly(i18n, count, date);
    case IRecurrenceType.Periodically:
      return formatPeriodic(i18n, count);
    default:
      // A newer service may know further types.
      return String(type ?? "").toLowerCase();
  }
}

export const formatRecurrence = (
  i18n: I18n,
  recurrence: Recurrence | null | undefined,
  date?: DateValue | null,
): string =>
  recurrence
    ? i18n.t("dates::recurrence.repeats", { formatRecurrence: formatRecurrenceRaw(i18n, recurrence, date) })
    : i18n.t("dates::recurrence.neverRepeats");

/** What a row shows whose tap sets the rule. */
export function formatRecurrenceForActionRow2(
  i18n: I18n,
  recurrence: Recurrence | null | undefined,
  date?: DateValue | null,
  { removeSet = false }: { removeSet?: boolean } = {},
): string {
  if (removeSet) return "";
  return recurrence
    ? capitalizeFirstLetter(formatRecurrenceRaw(i18n, recurrence, date))
    : i18n.t("actions.set");
}
