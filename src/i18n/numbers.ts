import type { I18n } from "#/i18n/i18n";
import type { Translate } from "#/i18n/Translate";

export interface Separators {
  decimal: string;
  /** Between groups of digits; empty where the device writes none. */
  group: string;
  /** Some regions write "12,34,567": only the last group has three digits there. */
  groupLength: number;
}

/** Keyboards may type the digits of another script. */
export const toPlainDigits = (text: string): string =>
  text.replaceAll(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));

/** Taken from a number as the device writes it, which every engine can do. */
export function getSeparators(locale?: string): Separators {
  const written = new Intl.NumberFormat(locale).format(12_345_678.9);
  // Some phones write their own script's digits. All lie between the first character and the last one.
  const marks = Array.from(written).filter(
    (character) => character < written.charAt(0) || character > written.slice(-1),
  );
  const group = marks.length > 1 ? (marks[0] ?? "") : "";
  return { decimal: marks.at(-1) ?? ".", group, groupLength: written.split(group)[1]?.length ?? 3 };
}

let device: Separators | undefined;

/** Read on first use: asking the engine takes long enough to hold up a start. */
export const getDeviceSeparators = (): Separators => (device ??= getSeparators());

/** Signs and separators look alike in several forms, and keyboards offer any of them. */
const simplify = (text: string): string =>
  toPlainDigits(text).replaceAll("−", "-").replaceAll("’", "'").replaceAll(/\s/g, " ");

function joinGroups(whole: string, { group, groupLength }: Separators): string {
  const [first = "", ...others] = whole.split(simplify(group));
  const areGroups =
    /^[+-]?[1-9]\d{0,2}$/.test(first) &&
    others.at(-1)?.length === 3 &&
    others.slice(0, -1).every(({ length }) => length === 3 || length === groupLength);
  return areGroups ? [first, ...others].join("") : whole;
}

/** With a comma for decimals, "1.300" may be meant either way, also where people group so: some keyboards have no comma. */
const isAmbiguous = (typed: string, { decimal }: Separators): boolean =>
  decimal !== "." && /^[+-]?[1-9]\d{0,2}\.\d{3}$/.test(typed);

/**
 * The typed number as it is stored ("1234.5"), digit by digit; nothing unless the text is plainly a number. Besides the
 * device's separator for decimals a point is understood, because some keyboards offer no other.
 */
export function normalizeDigits(text: string, separators = getDeviceSeparators()): string | undefined {
  const typed = simplify(text.trim());
  const [whole = "", ...decimals] = typed.split(separators.decimal);
  const plain = [joinGroups(whole, separators), ...decimals].join(".");
  return /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i.test(plain) &&
    Number.isFinite(Number(plain)) &&
    !isAmbiguous(typed, separators)
    ? plain.replaceAll(/^\+|\.$/g, "")
    : undefined;
}

/** Reads every number that is typed. Nothing unless the text is plainly a number. */
export function readNumber(text: string, separators = getDeviceSeparators()): number | undefined {
  const plain = normalizeDigits(text, separators);
  return plain === undefined ? undefined : Number(plain);
}

/** Reads a sum or a number of things. These have no third decimal: where people group so, "1.300" can only be meant one way. */
export function readAmount(text: string, separators = getDeviceSeparators()): number | undefined {
  const isGrouped = separators.group === "." && isAmbiguous(simplify(text.trim()), separators);
  return readNumber(isGrouped ? text.replace(".", "") : text, separators);
}

/** Shows every number that is stored, in the device's notation, so that `readNumber` reads the same one again. */
export function showNumber(stored?: number | string | null, { decimal } = getDeviceSeparators()): string {
  const text = String(stored ?? "");
  return Number.isNaN(Number(text)) ? text : text.replace(".", decimal);
}

const MAX_INTEGER = 2 ** 31 - 1;

/** The service keeps whole numbers in 32 bits. */
export const toServiceInteger = (number: number | undefined): number | undefined =>
  Number.isInteger(number) && Math.abs(number ?? 0) <= MAX_INTEGER ? number : undefined;

/** Reads a number of things. */
export const readCount = (text: string): number | undefined => toServiceInteger(readAmount(text));

/** Reads a number that is stored in smaller units, of which so many make one. */
export function readInParts(text: string, parts: number): number | undefined {
  const number = readAmount(text);
  return number === undefined ? undefined : toServiceInteger(Math.round(number * parts));
}

/** Why a typed text can't be taken by the function that reads it. An empty text is no fault. */
export function getNumberError(
  t: Translate,
  text: string,
  read: (text: string) => number | undefined = readNumber,
): string | null {
  if (text.trim() === "" || read(text) !== undefined) return null;
  const number = readNumber(text);
  if (number === undefined) return t("meters::valueError");
  return read(showNumber(Math.trunc(number))) === undefined
    ? t("errors.numberTooLarge")
    : t("parts-form::errors.wholeNumber");
}

/** A sign or a separator, which a number may follow. */
export const isNumberBegun = (text: string): boolean => /^[+−-]?[.,٫]?$/.test(text.trim());

/** What a field with a limit keeps of the typed text. */
export function limitNumber(text: string, limit: number, { allowNegative = false } = {}): string {
  const typed = allowNegative ? text : text.replaceAll(/[−-]/g, "");
  const number = readAmount(typed) ?? 0;
  return Math.abs(number) > limit ? showNumber(Math.sign(number) * limit) : typed;
}

/** The number with its suffix ("21st"). */
export function formatOrdinalNumber({ t }: I18n, number: number): string {
  const lastTwo = number % 100;
  const context = number <= 3 || (lastTwo >= 11 && lastTwo <= 13) ? String(lastTwo) : `x${number % 10}`;
  return `${number}${t("numbers.ordinal", { context })}`;
}
