import { differenceInCalendarDays, format, formatDistance, isValid, parseISO, startOfDay } from "date-fns";
import { IReadingFrequencyType, type IReportingPeriodInput } from "#/data/schema.generated";
import { getLocaleFromDateFormat } from "#/i18n/dateStyles";
import type { I18n } from "#/i18n/i18n";

/** A date, or the ISO text that the service sends. */
export type DateValue = Date | string;

/** A date-format locale, usually the person's `dateFormatLocale`. Without one, the device decides. */
export type DateFormatCode = string | null | undefined;

export const ensureISODate = (date: DateValue): Date => new Date(date);

/** Parsers take far more than this: "42" for 2042, "Pump 12" for a day in 2001. */
const ISO_DATE = /^\d{4}-\d\d-\d\d([T ]\d\d:\d\d.*)?$/;

/** The date that a stored value holds, if it is one. A plain day is that day wherever the device is. */
export function ensureMaybeDate(value: unknown): Date | undefined {
  const date = typeof value === "string" && ISO_DATE.test(value.trim()) ? parseISO(value.trim()) : value;
  return date instanceof Date && isValid(date) ? date : undefined;
}

export const formatTime = (date: DateValue, code?: DateFormatCode): string =>
  format(date, "p", { locale: getLocaleFromDateFormat(code) });

export const formatDateOnly = (date: DateValue, code?: DateFormatCode): string =>
  format(date, "P", { locale: getLocaleFromDateFormat(code) });

export const formatDateTime = (date: DateValue, code?: DateFormatCode): string =>
  format(date, "Pp", { locale: getLocaleFromDateFormat(code) });

export const formatForDetails = formatDateTime;

export const formatCalendarWithTime = formatDateTime;

export const formatCustomDateField = (
  date: DateValue,
  { dateFormat, isDateTime }: { dateFormat?: DateFormatCode; isDateTime: boolean },
): string => (isDateTime ? formatDateTime(date, dateFormat) : formatDateOnly(date, dateFormat));

/** What a field of any kind holds: a date as people write it, all else as it is. */
export function showStored(value: string): string {
  const date = ensureMaybeDate(value);
  // A day is stored as the moment at which it begins.
  return date ? formatCustomDateField(date, { isDateTime: +date !== +startOfDay(date) }) : value;
}

interface RelativeFormat {
  lastWeek: string;
  yesterday: string;
  today: string;
  tomorrow: string;
  nextWeek: string;
  other: string;
}

function getRelativeCase(days: number): keyof RelativeFormat {
  if (days === -1) return "yesterday";
  if (days === 0) return "today";
  if (days === 1) return "tomorrow";
  if (Math.abs(days) > 6) return "other";
  return days < 0 ? "lastWeek" : "nextWeek";
}

/** Gives a function for `useAtThisMoment`, which knows what now is. */
const relativeToNow =
  (patterns: RelativeFormat) =>
  (date: DateValue, now: Date, code?: DateFormatCode): string =>
    format(date, patterns[getRelativeCase(differenceInCalendarDays(date, now))], {
      locale: getLocaleFromDateFormat(code),
    });

export const formatForConversationSummary = relativeToNow({
  lastWeek: "eeee",
  yesterday: "'Yesterday'",
  today: "p",
  tomorrow: "P",
  nextWeek: "P",
  other: "P",
});

export const formatForSingleMessage = relativeToNow({
  lastWeek: "'Last' eeee, p",
  yesterday: "'Yesterday', p",
  today: "p",
  tomorrow: "'Tomorrow', p",
  nextWeek: "eeee, p",
  other: "Pp",
});

export const formatForProfile = relativeToNow({
  lastWeek: "eeee",
  yesterday: "'Yesterday'",
  today: "'Today'",
  tomorrow: "P",
  nextWeek: "P",
  other: "P",
});

/** For due dates that mean a whole day. */
export const formatFullDay = relativeToNow({
  lastWeek: "'Last' eeee",
  yesterday: "'Yesterday'",
  today: "'Today'",
  tomorrow: "'Tomorrow'",
  nextWeek: "eeee",
  other: "P",
});

/** A heading: the long date with its weekday, in the language of the texts. */
export const formatForWorkOrderCalendar = ({ dateLocale }: I18n, date: DateValue): string =>
  format(date, "PPPP", { locale: dateLocale });

/** How far the date is from now, in English words. */
export const timeFromNow = (date: DateValue, now: Date, code?: DateFormatCode): string =>
  formatDistance(date, now, { locale: getLocaleFromDateFormat(code) });

/** How far the date is from now, in the language of the texts. */
export const timeFromNow2 = ({ dateLocale }: I18n, date: DateValue, now: Date): string =>
  formatDistance(date, now, { locale: dateLocale });

export const isLessThanTimeApart = (one: DateValue, other: DateValue, milliseconds: number): boolean =>
  Math.abs(ensureISODate(one).getTime() - ensureISODate(other).getTime()) < milliseconds;

/** The name of the date's day in a month calendar ("2019-12-13"), in local time. */
export const getValue = (date: DateValue): string => format(date, "yyyy-MM-dd");

/** The service counts in UTC: the bounds keep their moments. */
export const formatPeriodAsUTCDatesForServer = ({
  from,
  to,
  unit,
}: IReportingPeriodInput): IReportingPeriodInput => ({
  from: ensureISODate(from).toISOString(),
  to: ensureISODate(to).toISOString(),
  unit,
});

/** Readings several times a day need a time too. */
export const getIsFullDay = (frequency?: IReadingFrequencyType | null): boolean =>
  frequency !== IReadingFrequencyType.Hourly &&
  frequency !== IReadingFrequencyType.Minutly &&
  frequency !== IReadingFrequencyType.Secondly;
