/*
 * Checks the offset limits, proposals and lists against each other for every recurrence type, then
 * the conversion between offset and start date, and last the switching between daily and weekly
 * drafts.
 */
import { afterEach, expect, test, vi } from "vitest";
import { IRecurrenceType } from "#/data/schema.generated";
import { getStartHoursFromDueDate } from "#/i18n/dueDates";
import { i18n } from "#/i18n/i18n";
import {
  ALL_WEEKDAYS,
  changeRecurrence,
  makeRecurrence,
} from "#/workorders/shared/form/schedule/recurrenceRules";
import {
  countTo,
  getDefaultChoiceStartHoursFromDueDate,
  getMaximumStartHoursFromDueDate,
  getStartDate,
  getStartDateOptions,
} from "#/workorders/shared/form/schedule/startOffsets";
import { formatStartOffset } from "#/workorders/shared/form/view/formatStartOffset";

const { Daily, Weekly, Monthly, Yearly, Periodically } = IRecurrenceType;
/**
 * Builds the expected hours of a list in days, which begins with 12 hours: days(2, 45) is 12, 24,
 * 48, 1080.
 */
const days = (last: number, ...more: number[]) => [12, ...[...countTo(last), ...more].map((day) => day * 24)];
/**
 * A periodic interval is in seconds, so 0.5 hours become 1800.
 */
const everyHours = (hours: number) => ({ type: Periodically, interval: hours * 3600 });

afterEach(() => void vi.unstubAllEnvs());

// Each row gives the recurrence, the maximum, the proposal and the offered hours. Five weeks allow
// 7 * 5 * 24 = 840 hours, or 35 days, so the list ends at 30 days because the next step is 45.
// Half an hour leaves no whole hour, and only the current 0 is listed.
test.each([
  [null, 720, 24, days(30)],
  [{ type: Yearly }, 4320, 24, days(30, 45, 60, 90, 120, 150, 180)],
  [{ type: Monthly, interval: 2 }, 1440, 24, days(30, 45, 60)],
  [{ type: Weekly, interval: 5, precision: [1] }, 840, 24, days(30)],
  [{ type: Weekly, interval: 5, precision: [1, 2] }, 12, 8, [2, 4, 8, 12]],
  [everyHours(0.5), 0, 0, [0]],
  [everyHours(6), 6, 1, [1, 2, 3, 4, 5]],
  [everyHours(36), 36, 1, [1, ...days(2)]],
])("%j starts at most %i hours early, and proposes %i", (recurrence, max, proposed, offered) => {
  expect(getMaximumStartHoursFromDueDate(recurrence)).toBe(max);
  expect(getDefaultChoiceStartHoursFromDueDate(recurrence)).toBe(proposed);
  expect(getStartDateOptions(i18n, recurrence, proposed).map(({ value }) => value)).toEqual(offered);
});

// Above 48 hours the label counts rounded days: 60 / 24 = 2.5 becomes 3, while the value stays 60.
test.each([
  [60, "3 days"],
  [36, "36 hours"],
])("an offset of %i hours that isn't offered comes first, as %s", (value, label) => {
  expect(getStartDateOptions(i18n, null, value)[0]).toEqual({ value, label });
  expect(formatStartOffset(i18n, value)).toBe(`${label} before`);
});

test("an offset comes back as it was sent across the change to summer time", () => {
  // The result depends on the local time zone, so it is fixed to one where the clocks change
  // within those 48 hours.
  vi.stubEnv("TZ", "Europe/Paris");
  const due = "2027-03-28T22:00:00.000Z";
  expect(getStartHoursFromDueDate(due, getStartDate(due, 48) ?? "")).toBe(48);
  expect([-1, 0, null].map((hours) => getStartDate(due, hours))).toEqual([null, null, null]);
});

test.each([
  [{ type: Weekly, interval: 1 }, [...ALL_WEEKDAYS], { type: Daily }],
  [{ type: Weekly, interval: 2 }, [...ALL_WEEKDAYS], { type: Weekly, interval: 2, precision: ALL_WEEKDAYS }],
  [{ type: Daily }, [1, 2], { type: Weekly, interval: 1, precision: [1, 2] }],
])("%j on the days %j becomes %j", (recurrence, precision, changed) => {
  expect(changeRecurrence(recurrence, { precision })).toEqual(changed);
});

// Date counts months from 0, and the 31st used here is a Sunday, hence the 0 for weekly.
test("a newly chosen type starts from today", () => {
  expect(makeRecurrence(Monthly, new Date(2027, 0, 31)).precision).toEqual([31]);
  expect(makeRecurrence(Weekly, new Date(2027, 0, 31)).precision).toEqual([0]);
  expect(makeRecurrence(Monthly, new Date(2028, 1, 29)).precision).toEqual([29]);
});
