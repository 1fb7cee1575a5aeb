import { endOfDay } from "date-fns";
import { expect, test } from "vitest";
import { type DateRange, getRangeAfterTap } from "#/workorders/list/export/dateRange";

const day = (date: number) => new Date(2026, 2, date);
const range = (first: number, last: number): DateRange => [day(first), endOfDay(day(last))];

test.each([
  ["before the range moves its start", 5, range(5, 20)],
  ["after the range moves its end", 25, range(10, 25)],
  ["within the range begins anew", 15, range(15, 15)],
  ["on its last day begins anew", 20, range(20, 20)],
])("a tap %s", (_name, date, result) => {
  expect(getRangeAfterTap(range(10, 20), day(date))).toEqual(result);
});
