/*
 * Checks the trigger model with tables of typed texts and expected results, from the projected
 * next reading and the values that are sent to the period and the bond between numerator and
 * denominator.
 */
import { expect, test } from "vitest";
import { IReadingFrequencyType, ITriggerCondition } from "#/data/schema.generated";
import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import {
  DEFAULT_METER_TRIGGER_FORM as EMPTY,
  getDefaultMeterTriggerForm,
  getMeterTriggerUpdateObject,
  getTriggerPeriodFromMeterFrequency,
  nextTriggerProjection,
  withDenominator,
  withNumerator,
} from "#/meters/triggers/triggerModel";

const { IncrementedBy: up, DecrementedBy: down, IsGreater } = ITriggerCondition;

// A reading on a multiple moves on: 300 / 100 gives 3, and one step more fires at 400. In binary
// fractions 0.3 / 0.1 is 2.9999999999999996, which without rounding would give 0.3 again.
test.each([
  [up, "100", 250, "300"],
  [up, "100", 300, "400"],
  [down, "100", 250, "200"],
  [down, "100", 200, "100"],
  [down, "100", undefined, "-100"],
  [up, "0.1", 0.2, "0.3"],
  [up, "0.1", 0.3, "0.4"],
  [up, "0", 5, undefined],
  [IsGreater, "100", 5, undefined],
])("%s %s after %s fires at %s", (condition, amount, last, next) =>
  expect(nextTriggerProjection({ condition, amount }, EMPTY, last)).toBe(next),
);

test("an untouched trigger shows what the service keeps", () => {
  const stored = getDefaultMeterTriggerForm({
    condition: up,
    amount: 250,
    nextTriggerValue: 1480,
    period: 100,
  });
  // The unchanged rule keeps 1480, though the next multiple of 250 after 1262 is 1500.
  expect([nextTriggerProjection({}, stored, 1262), stored.period]).toEqual(["1480", "1.67"]);
});

// toEqual ignores keys that are undefined, so an untouched period is absent here, while an emptied
// one is null.
test.each<[Partial<MeterTriggerForm>, object]>([
  [{}, {}],
  [{ amount: "1e3", nextTriggerValue: "" }, { amount: 1000 }],
  [{ dataPointsDenominator: "4" }, { dataPoints: { numerator: 1, denominator: 4 } }],
  [{ period: "1.67" }, { period: 100 }],
  [{ period: "" }, { period: null }],
])("%j is sent as %j", (draft, input) => expect(getMeterTriggerUpdateObject(draft)).toEqual(input));

// One reading every 10 seconds takes 0.1666 minutes, rounded to 0.17. An interval of 0 gives no
// period.
test.each([
  [4, 5, IReadingFrequencyType.Minutly, 20],
  [1, 10, IReadingFrequencyType.Secondly, 0.17],
  [2, 1, IReadingFrequencyType.Weekly, 20_160],
  [2, 0, IReadingFrequencyType.Daily, undefined],
])("%s readings, one every %s %s, take %s minutes", (count, interval, type, minutes) =>
  expect(getTriggerPeriodFromMeterFrequency(count, { interval, type })).toBe(minutes),
);

test("the data points never ask for more readings than are looked at", () => {
  const values = { ...EMPTY, dataPointsNumerator: "3", dataPointsDenominator: "4" };
  // 5 exceeds the 4, so the denominator becomes 5 too.
  expect(withNumerator("5", values).dataPointsDenominator).toBe("5");
  expect(withDenominator("2", values)).toEqual({
    dataPointsNumerator: "2",
    dataPointsDenominator: "2",
    period: null,
  });
});
