import { afterEach, expect, test, vi } from "vitest";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import type { Stopwatch } from "#/data/store/stopwatch";
import { toTimeEntry } from "#/workorders/shared/time/toTimeEntry";

const START = Date.UTC(2026, 2, 1, 8);
const HOUR = 3_600_000;
const form = { workOrderId: 7, type: IWorkOrderTimeType.Work };
const running: Stopwatch = {
  workOrderTimeForm: form,
  baseTime: 0,
  startedAt: START,
  startTime: START,
  stoppedAt: 0,
};

afterEach(() => void vi.useRealTimers());

test.each([
  ["paused after 90.4 s, an hour ago", { baseTime: 90_400, stoppedAt: START }, HOUR, 90],
  ["running for 90.5 s", {}, 90_500, 91],
  ["continued after a minute", { baseTime: 60_000 }, 5000, 65],
  ["running for more than a day", {}, 25 * HOUR, 90_000],
  ["running while the clock was set back", {}, -HOUR, 0],
  ["continued after a minute, before the clock was set back", { baseTime: 60_000 }, -HOUR, 60],
])("the duration of a stopwatch %s", (_, state, elapsed, duration) => {
  vi.setSystemTime(START + elapsed);
  expect(toTimeEntry({ ...running, ...state })).toMatchObject({
    duration,
    startTime: "2026-03-01T08:00:00.000Z",
  });
});

test.each([
  [19.99, 1999],
  [0, 0],
  [null, undefined],
  [undefined, undefined],
])("a rate of %s is sent as %s", (hourlyRate, cents) => {
  expect(toTimeEntry({ ...running, workOrderTimeForm: { ...form, hourlyRate } }).hourlyRate).toBe(cents);
});
