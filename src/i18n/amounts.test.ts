import { expect, test } from "vitest";
import { formatDuration, formatDurationToClock } from "#/i18n/durations";
import { i18n } from "#/i18n/i18n";
import {
  convertCurrencyToDbFormat,
  dollarsToCents,
  formatCentsCurrency,
  getCurrencySymbol,
} from "#/i18n/money";
import { formatOrdinalNumber, normalizeDigits, safeStringQuantity, safeStringToNumber } from "#/i18n/numbers";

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
  expect([
    convertCurrencyToDbFormat("12,5"),
    convertCurrencyToDbFormat("1,234.56"),
    dollarsToCents(1.15),
  ]).toEqual([1250, 123456, 115]);
  expect(getCurrencySymbol("EUR")).toBe("€");
});

test.each<[text: string, inAmerica: number | undefined, inGermany: number | undefined]>([
  ["12.5", 12.5, 12.5],
  ["12,5", 12.5, 12.5],
  ["1,234", 1234, 1.234],
  ["1.234", 1.234, 1234],
  ["0,125", 0.125, 0.125],
  ["1,234,567.8", 1234567.8, 1234567.8],
  ["1 234,5", 1234.5, 1234.5],
  ["−٣", -3, -3],
  ["-7", -7, -7],
  [".5", 0.5, 0.5],
  ["", undefined, undefined],
  ["-", undefined, undefined],
  ["5 psi", undefined, undefined],
])("%o holds a number", (text, inAmerica, inGermany) => {
  expect(safeStringToNumber(text, american)).toBe(inAmerica);
  expect(safeStringToNumber(text, german)).toBe(inGermany);
});

test("fields keep what may become a number", () => {
  expect(["12,5", "12.9", "abc"].map((text) => normalizeDigits(text))).toEqual(["12.5", "12.9", "abc"]);
  expect(["12.9", "-", "3 pcs", "x"].map((text) => normalizeDigits(text, "INT"))).toEqual([
    "12",
    "-",
    "3",
    "",
  ]);
  expect(["12.", "9000", "-3", "1h"].map((text) => safeStringQuantity(text, 8760))).toEqual([
    "12.",
    "8760",
    "3",
    "1",
  ]);
  expect(safeStringQuantity("-30000000", 20_000_000, true)).toBe("-20000000");
});

test("ordinal suffixes", () => {
  const numbers = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 24, 30, 31, 111];
  expect(numbers.map((number) => formatOrdinalNumber(i18n, number)).join(" ")).toBe(
    "1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 24th 30th 31st 111th",
  );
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
