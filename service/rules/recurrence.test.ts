import { afterEach, expect, test, vi } from "vitest";
import type { Recurrence } from "../data/rows";
import { isOverdue } from "./dates";
import { nextDueDate } from "./recurrence";

const TUESDAYS: Recurrence = { id: 1, type: "WEEKLY", interval: 1, precision: [2] };
const LAST_DAYS: Recurrence = { id: 2, type: "MONTHLY", interval: 1, precision: [31] };

afterEach(() => void vi.unstubAllEnvs());

/** Midnight of that day in Auckland, Paris and Honolulu, as this machine's clock shows it. */
const midnights = [-13, -1, 10].map((hour) => (month: number, day: number) => ({
  date: new Date(2027, month - 1, day, hour).toISOString(),
  isFullDay: true,
}));

test.each(midnights)("a whole day that repeats stays on its day, wherever its people are", (at) => {
  expect(nextDueDate(TUESDAYS, at(1, 5))).toEqual(at(1, 12));
  expect(nextDueDate(LAST_DAYS, at(1, 31))).toEqual(at(2, 28));
  expect(nextDueDate(LAST_DAYS, at(2, 28))).toEqual(at(3, 31));
});

test.each(midnights)("what is done late comes again on the first of its days that isn't over", (at) => {
  const finish = (hours: number) =>
    nextDueDate(TUESDAYS, at(1, 5), new Date(Date.parse(at(1, 19).date) + hours * 3_600_000));
  expect([finish(23), finish(25)]).toEqual([at(1, 19), at(1, 26)]);
});

test.each(midnights)("what is due on a day isn't overdue before its people's midnight", (at) => {
  const isLate = (hours: number) =>
    isOverdue({ dueDate: at(1, 5), status: "OPEN" }, new Date(Date.parse(at(1, 5).date) + hours * 3_600_000));
  expect([isLate(23), isLate(25)]).toEqual([false, true]);
});

const wholeDay = (...day: [year: number, month: number, day: number]) => ({
  date: new Date(...day).toISOString(),
  isFullDay: true,
});

test("a day stays a day where the clocks change, and at the end of February", () => {
  vi.stubEnv("TZ", "America/New_York");
  const sundays: Recurrence = { ...TUESDAYS, precision: [0] };
  const yearly: Recurrence = { id: 3, type: "YEARLY", interval: 1, precision: [] };
  expect(nextDueDate(sundays, wholeDay(2027, 10, 7))).toEqual(wholeDay(2027, 10, 14));
  expect(nextDueDate(yearly, wholeDay(2028, 1, 29))).toEqual(wholeDay(2029, 1, 28));
});

const at = (hour: number) => new Date(Date.UTC(2027, 0, 5, hour));

test("rounds that are done late are counted from then", () => {
  const everyEightHours: Recurrence = { id: 4, type: "PERIODICALLY", interval: 8 * 3600, precision: [] };
  const due = { date: at(8).toISOString(), isFullDay: false };
  expect(nextDueDate(everyEightHours, due, at(7)).date).toBe(at(16).toISOString());
  expect(nextDueDate(everyEightHours, due, at(11)).date).toBe(at(19).toISOString());
});
