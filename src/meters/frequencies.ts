import { IMeasurementType, IReadingFrequencyType } from "#/data/schema.generated";
import { getIsFullDay } from "#/i18n/dates";
import type { DueDate } from "#/i18n/dueDates";
import type { I18n } from "#/i18n/i18n";
import { showNumber } from "#/i18n/numbers";

const { Secondly, Minutly, Hourly, Daily, Weekly, Monthly, Yearly } = IReadingFrequencyType;

export interface ReadingFrequency {
  type?: IReadingFrequencyType | null;
  interval?: number | null;
}

export const readingFrequencyAppendTextLocalized = {
  [Secondly]: "meters::frequencyTypes.second",
  [Minutly]: "meters::frequencyTypes.minute",
  [Hourly]: "meters::frequencyTypes.hour",
  [Daily]: "meters::frequencyTypes.day",
  [Weekly]: "meters::frequencyTypes.week",
  [Monthly]: "meters::frequencyTypes.month",
  [Yearly]: "meters::frequencyTypes.year",
} as const;

/** What the form offers for each kind of meter; null is "None". */
export const frequencyOptions: Record<IMeasurementType, (IReadingFrequencyType | null)[]> = {
  [IMeasurementType.Manual]: [null, Hourly, Daily, Weekly, Monthly, Yearly],
  [IMeasurementType.Device]: [null, Secondly, Minutly, Hourly, Daily],
};

/** "3 days"; without an interval "day". */
export function getReadingFrequencyText(
  { t }: I18n,
  type?: IReadingFrequencyType | null,
  interval?: number | null,
): string {
  if (!type) return "";
  const unit = t(readingFrequencyAppendTextLocalized[type], { count: interval || 1 }).toLowerCase();
  return interval && interval > 0 ? `${showNumber(interval)} ${unit}` : unit;
}

export const getNextReading = (meter: {
  nextReadingAt?: string | null;
  readingFrequency?: ReadingFrequency | null;
}): DueDate | undefined =>
  meter.nextReadingAt
    ? { date: meter.nextReadingAt, isFullDay: getIsFullDay(meter.readingFrequency?.type) }
    : undefined;
