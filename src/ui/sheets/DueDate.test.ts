import { expect, test } from "vitest";
import { chooseDay, chooseTime, NO_DUE_DATE, proposeTime, roundUpMinutes } from "#/ui/sheets/DueDate";

/** Local time on a day in May. */
const may = (day: number, hours = 0, minutes = 0) => new Date(2024, 4, day, hours, minutes);

test("another day keeps the time", () => {
  const dueDate = { date: may(1, 14, 30).toISOString(), isFullDay: false };
  expect(chooseDay(dueDate, may(3))).toEqual({ date: may(3, 14, 30).toISOString(), isFullDay: false });
  expect(chooseDay(NO_DUE_DATE, may(3))).toEqual({ date: may(3).toISOString(), isFullDay: true });
  const fromAnotherTimeZone = { date: may(1, 18).toISOString(), isFullDay: true };
  expect(chooseDay(fromAnotherTimeZone, may(3))).toEqual({ date: may(3).toISOString(), isFullDay: true });
});

test("a day gets a time and loses it again", () => {
  const day = chooseDay(NO_DUE_DATE, may(3));
  const timed = chooseTime(day, proposeTime(day.date ?? ""));
  expect(timed).toEqual({ date: may(3, 9).toISOString(), isFullDay: false });
  expect(chooseTime(timed, null)).toEqual(day);
  expect(chooseTime(NO_DUE_DATE, null)).toEqual(NO_DUE_DATE);
});

test.each([
  [may(1, 10, 7), may(1, 10, 10)],
  [may(1, 10, 58), may(1, 11)],
  [may(1, 10, 55), may(1, 10, 55)],
  [may(1, 23, 59), may(1, 23, 59)],
])("%s is rounded up", (time, expected) => {
  expect(roundUpMinutes(time)).toEqual(expected);
});
