import { addDays, set, subMinutes } from "date-fns";
import { describe, expect, test } from "vitest";
import { IRecurrenceType, IWorkOrderStatus } from "#/data/schema.generated";
import {
  ensureMaybeDate,
  formatForConversationSummary,
  formatForSingleMessage,
  formatForWorkOrderCalendar,
} from "#/i18n/dates";
import { formatDueDate, isWorkOrderOverdue } from "#/i18n/dueDates";
import { ensureLanguage, i18n } from "#/i18n/i18n";
import { getLocaleEquivalentFromDateString } from "#/i18n/locales";
import { formatRecurrenceRaw, type Recurrence } from "#/i18n/recurrence";

/** A Friday. */
const now = new Date(2019, 11, 13, 14, 30);

describe("relative dates, by days from today", () => {
  test.each<[days: number, dueDate: string, message: string, conversation: string]>([
    [-7, "06/12/2019", "06/12/2019, 09:05", "06/12/2019"],
    [-6, "Last Saturday", "Last Saturday, 09:05", "Saturday"],
    [-1, "Yesterday", "Yesterday, 09:05", "Yesterday"],
    [0, "Today", "09:05", "09:05"],
    [1, "Tomorrow", "Tomorrow, 09:05", "14/12/2019"],
    [6, "Thursday", "Thursday, 09:05", "19/12/2019"],
    [7, "20/12/2019", "20/12/2019, 09:05", "20/12/2019"],
  ])("%i", (days, dueDate, message, conversation) => {
    const date = set(addDays(now, days), { hours: 9, minutes: 5 });
    const code = "en-AU";
    expect(formatDueDate({ date, isFullDay: true }, now, code)).toBe(dueDate);
    expect(formatForSingleMessage(date, now, code)).toBe(message);
    expect(formatForConversationSummary(date, now, code)).toBe(conversation);
  });
});

test("a due moment is written out in the person's own format, never in relative words", () => {
  const dueDate = { date: now.toISOString(), isFullDay: false };
  const format = (code: string) => formatDueDate(dueDate, now, code);
  expect([format("en-US"), format("en-CA"), format("en-GB")]).toEqual([
    "12/13/2019, 2:30 PM",
    "2019-12-13, 2:30 PM",
    "13/12/2019, 14:30",
  ]);
});

const isOverdue = (date: Date, isFullDay: boolean, status = IWorkOrderStatus.Open) =>
  isWorkOrderOverdue(status, { date, isFullDay }, now);

test("what is due on a day is overdue on the next, what is due at a moment at once, and what is done never", () => {
  const aMinuteAgo = subMinutes(now, 1);
  expect(isOverdue(aMinuteAgo, true)).toBe(false);
  expect(isOverdue(aMinuteAgo, false)).toBe(true);
  expect(isOverdue(addDays(now, -1), true)).toBe(true);
  expect(isOverdue(addDays(now, -1), true, IWorkOrderStatus.Done)).toBe(false);
});

const { Daily, Monthly, Periodically, Weekly, Yearly } = IRecurrenceType;

test.each<[text: string, recurrence: Recurrence]>([
  ["every day", { type: Daily, interval: 3 }],
  ["every day", { type: Weekly, interval: 1, precision: [0, 1, 2, 3, 4, 5, 6] }],
  ["every week on weekdays", { type: Daily, precision: [1, 2, 3, 4, 5] }],
  ["every week on Monday, Wednesday and Friday", { type: Weekly, interval: 1, precision: [1, 3, 5] }],
  ["every 2 weeks on weekend days", { type: Weekly, interval: 2, precision: [0, 6] }],
  ["every month on the 28th day of the month", { type: Monthly, interval: 1, precision: [28] }],
  ["every 3 months on the 31st or last day of the month", { type: Monthly, interval: 3, precision: [31] }],
  ["every year on December 13", { type: Yearly, interval: 1 }],
  ["every minute", { type: Periodically, interval: 60 }],
  ["every 1.5 minutes", { type: Periodically, interval: 90 }],
])("%s", (text, recurrence) => {
  expect(formatRecurrenceRaw(i18n, recurrence, now)).toBe(text);
});

test("a yearly recurrence names the month in the language of the texts", async () => {
  await ensureLanguage("fr-CA");
  expect(formatRecurrenceRaw(i18n, { type: Yearly, interval: 3 }, now)).toBe("tous les 3 ans le 13 décembre");
  expect(formatForWorkOrderCalendar(i18n, now)).toBe("vendredi 13 décembre 2019");
});

test("only what reads as a date is one", () => {
  expect(ensureMaybeDate("2019-12-13T14:30:00.000Z")).toEqual(new Date(Date.UTC(2019, 11, 13, 14, 30)));
  expect(ensureMaybeDate("2019-12-13")).toEqual(new Date(2019, 11, 13));
  for (const value of ["", "soon", "Pump 12", "42", "2019-02-30", null, 7])
    expect(ensureMaybeDate(value)).toBeUndefined();
});

test.each([
  ["en-US", "en-US"],
  ["fr-CA", "en-CA"],
  ["de-DE", "en-GB"],
  ["not a locale", "en-US"],
])("%s writes dates as %s does", (locale, equivalent) => {
  expect(getLocaleEquivalentFromDateString(locale)).toBe(equivalent);
});
