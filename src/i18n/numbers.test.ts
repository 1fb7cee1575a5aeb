import { expect, test } from "vitest";
import { i18n } from "#/i18n/i18n";
import {
  formatOrdinalNumber,
  getNumberError,
  getSeparators,
  limitNumber,
  normalizeDigits,
  readAmount,
  readCount,
  readNumber,
  showNumber,
} from "#/i18n/numbers";
import { readCents } from "#/i18n/money";

const REGIONS = ["en-US", "de-DE", "fr-FR", "de-CH", "en-IN", "ar-EG"] as const;
const separators = REGIONS.map((region) => getSeparators(region));
const none = undefined;

test.each<[text: string, ...inEachRegion: (number | undefined)[]]>([
  // Text       US        Germany   France    Switzerl. India     Egypt
  ["1234", 1234, 1234, 1234, 1234, 1234, 1234],
  [" -7 ", -7, -7, -7, -7, -7, -7],
  ["−٣", -3, -3, -3, -3, -3, -3],
  [".5", 0.5, 0.5, 0.5, 0.5, 0.5, 0.5],
  ["12.5", 12.5, 12.5, 12.5, 12.5, 12.5, 12.5],
  ["12,5", none, 12.5, 12.5, none, none, none],
  ["0.125", 0.125, 0.125, 0.125, 0.125, 0.125, 0.125],
  ["0,125", none, 0.125, 0.125, none, none, none],
  ["1.300", 1.3, none, none, 1.3, 1.3, none],
  ["1.300.000", none, 1300000, none, none, none, none],
  ["1,300", 1300, 1.3, 1.3, none, 1300, none],
  ["1.234,5", none, 1234.5, none, none, none, none],
  ["1,234.5", 1234.5, none, none, none, 1234.5, none],
  ["1 234,5", none, none, 1234.5, none, none, none],
  ["1'234.5", none, none, none, 1234.5, none, none],
  ["12,34,567", none, none, none, none, 1234567, none],
  ["١٬٢٣٤٫٥", none, none, none, none, none, 1234.5],
  ...["86..5", "3.5,", "12 5", "12,34.5", "-", ".", "", "abc", "5 psi", "1e999"].map(
    (text) => [text, none, none, none, none, none, none] as [string, ...undefined[]],
  ),
])("%j is read as people write there", (text, ...expected) => {
  expect(separators.map((each) => readNumber(text, each))).toEqual(expected);
});

test("a sum has no third decimal", () => {
  expect(separators.map((each) => readAmount("1.300", each))).toEqual([1.3, 1300, none, 1.3, 1.3, none]);
});

test("a phone that writes digits of its own script has the usual marks between them", () => {
  expect(["bn-BD", "mr-IN", "my-MM"].map((region) => showNumber(12.5, getSeparators(region)))).toEqual(
    Array(3).fill("12.5"),
  );
});

test("what is stored is shown so that it is read again as it was", () => {
  for (const number of [0, -5, 0.125, 12.345, 1234.5, 1234567, 1.5e-7, 1e21])
    expect(separators.map((each) => readNumber(showNumber(number, each), each))).toEqual(
      REGIONS.map(() => number),
    );
  expect(separators.map((each) => showNumber("12.50", each))).toEqual([
    "12.50",
    "12,50",
    "12,50",
    "12.50",
    "12.50",
    "12٫50",
  ]);
  expect([showNumber(null), showNumber("see note.")]).toEqual(["", "see note."]);
});

test("a number keeps all its digits", () => {
  expect(["+012345678901234567890", "12.50", "12."].map((text) => normalizeDigits(text))).toEqual([
    "012345678901234567890",
    "12.50",
    "12",
  ]);
});

const getErrors = (read?: (text: string) => number | undefined) =>
  ["", "12", "2.5", "2147483647", "2147483648", "1..5"].map((text) => getNumberError(i18n.t, text, read));

test("what can't be taken is told", () => {
  const noNumber = "Value must be a number.";
  const tooLarge = "This number is too large.";
  expect(getErrors()).toEqual([null, null, null, null, null, noNumber]);
  expect(getErrors(readCount)).toEqual([null, null, "Enter a whole number.", null, tooLarge, noNumber]);
  expect(getErrors(readCents)).toEqual([null, null, null, tooLarge, tooLarge, noNumber]);
});

test("a field with a limit keeps what may still become a number", () => {
  expect(["12.", "9000", "-3", "1h"].map((text) => limitNumber(text, 8760))).toEqual([
    "12.",
    "8760",
    "3",
    "1h",
  ]);
  expect(limitNumber("-9000", 8760, { allowNegative: true })).toBe("-8760");
});

test("ordinal suffixes", () => {
  const numbers = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 24, 30, 31, 111];
  expect(numbers.map((number) => formatOrdinalNumber(i18n, number)).join(" ")).toBe(
    "1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 24th 30th 31st 111th",
  );
});
