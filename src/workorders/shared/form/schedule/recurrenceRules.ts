/*
 * Holds the rules of a recurrence draft: the types on offer, the values each begins with, and when
 * the draft is complete. Edits go through changeRecurrence, which keeps daily and weekly drafts in
 * their simplest form.
 */
import { IRecurrenceType } from "#/data/schema.generated";
import type { RecurrenceDraft } from "#/data/store/workOrderForm";
import type { I18n } from "#/i18n/i18n";
import { readInParts } from "#/i18n/numbers";

const { Daily, Weekly, Monthly, Yearly, Periodically } = IRecurrenceType;

/**
 * Numbered as Date.getDay counts, so makeRecurrence can use its result directly.
 */
export const ALL_WEEKDAYS = [0, 1, 2, 3, 4, 5, 6] as const;

export const getRecurrenceTypeOptions = ({ t }: I18n) =>
  (
    [
      [Daily, "daily"],
      [Weekly, "weekly"],
      [Monthly, "monthly"],
      [Yearly, "yearly"],
      [Periodically, "periodically"],
    ] as const
  ).map(([value, name]) => ({ value, label: t(`dates::frequencies.${name}`, { context: "short" }) }));

/** What a newly chosen type starts with. */
export const makeRecurrence = (type: IRecurrenceType, today = new Date()): RecurrenceDraft =>
  ({
    [Daily]: { type },
    [Weekly]: { type, interval: 1, precision: [today.getDay()] },
    [Monthly]: { type, interval: 1, precision: [today.getDate()] },
    [Yearly]: { type, interval: 1 },
    [Periodically]: { type, interval: 30 * 60 },
  })[type];

/** "Weekly" on all seven days becomes "daily", and "daily" without one of them becomes "weekly". */
export function changeRecurrence(
  recurrence: RecurrenceDraft,
  changes: Partial<RecurrenceDraft>,
): RecurrenceDraft {
  const changed = { ...recurrence, ...changes };
  const { type, interval, precision } = changed;
  const hasAllDays = precision?.length === ALL_WEEKDAYS.length;
  // Only for an interval of 1: every second week on all seven days isn't daily. Interval and
  // precision are dropped, as a daily draft needs neither.
  if (type === Weekly && hasAllDays && interval === 1) return { type: Daily };
  // A daily draft starts without precision, so one appears here once days are picked.
  if (type === Daily && precision && !hasAllDays) return { type: Weekly, interval: 1, precision };
  return changed;
}

/** The service counts whole seconds. */
export const readMinutes = (text: string): number | undefined => readInParts(text, 60);

/**
 * Only a periodic draft can lack something: an interval that is absent or 0.
 */
export const isCompleteRecurrence = ({ type, interval }: RecurrenceDraft): boolean =>
  type !== Periodically || !!interval;
