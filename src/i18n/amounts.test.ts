import { expect, test } from "vitest";
import { formatDuration, formatDurationToClock } from "#/i18n/durations";
import { formatCentsCurrency, getCurrencySymbol, readCents } from "#/i18n/money";

const american = { decimal: ".", group: "," };
const german = { decimal: ",", group: "." };

test.each([
  [123456, "$1,234.56", "$1.234,56"],
  [100000000, "$1,000,000.00", "$1.000.000,00"],
  [-5, "-$0.05", "-$0,05"],
  [0, "$0.00", "$0,00"],
])("%i cents", (cents, inAmerica, inGermany) => {
  const organization = { orgLocalizationInfo: { currency: { currency: "USD", currencySymbol: "$" } } };
  expect(formatCentsCurrency(cents, organization, american)).toBe(inAmerica);
  expect(formatCentsCurrency(cents, organization, german)).toBe(inGermany);
});

test("typed amounts become whole cents", () => {
  expect(["1.15", "1,234.56", "-0.5", "12..50"].map((text) => readCents(text))).toEqual([
    115,
    123456,
    -50,
    undefined,
  ]);
  expect(getCurrencySymbol("EUR")).toBe("€");
});

test.each([
  [0, "0s", "00:00:00"],
  [0.4, "0m 0s", "00:00:00"],
  [65, "1m 5s", "00:01:05"],
  [3600, "1h 0m 0s", "01:00:00"],
  [90061, "25h 1m 1s", "25:01:01"],
])("%d seconds", (seconds, inWords, onTheClock) => {
  expect(formatDuration(seconds)).toBe(inWords);
  expect(formatDurationToClock(seconds)).toBe(onTheClock);
});
