import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { getDueDateForCopy } from "#/workorders/details/options/getDueDateForCopy";

const at = (day: number, hour: number) => new Date(2026, 2, day, hour).toISOString();

beforeEach(() => void vi.setSystemTime(at(20, 9)));
afterEach(() => void vi.useRealTimers());

test.each([
  ["a full day that begins at this device's midnight stays", at(25, 0), true, false, at(25, 0)],
  ["a full day set further east moves within its day", at(25, 18), true, false, at(25, 6)],
  ["a time stays", at(25, 18), false, false, at(25, 18)],
  ["an overdue one stays overdue", at(5, 18), false, false, at(5, 18)],
  ["a past date of a finished one becomes today", at(5, 18), false, true, at(20, 18)],
  ["a past full day of a finished one becomes today", at(1, 0), true, true, at(20, 0)],
  ["a future date of a finished one stays", at(25, 18), false, true, at(25, 18)],
])("%s", (_name, date, isFullDay, isDone, expected) => {
  expect(getDueDateForCopy({ date, isFullDay }, { isDone, requiresDueDate: false })).toEqual({
    date: expected,
    isFullDay,
  });
});

test("a copy gets a due date of its own only where one is required", () => {
  expect(getDueDateForCopy(null, { isDone: true, requiresDueDate: false })).toBeNull();
  expect(getDueDateForCopy(null, { isDone: true, requiresDueDate: true })).toEqual({
    date: at(20, 0),
    isFullDay: true,
  });
});
