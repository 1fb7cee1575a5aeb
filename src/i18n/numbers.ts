import type { I18n } from "#/i18n/i18n";

export interface Separators {
  decimal: string;
  /** Between groups of three digits; empty where the device writes none. */
  group: string;
}

function readDeviceSeparators(): Separators {
  const parts = new Intl.NumberFormat().formatToParts(1_234_567.8);
  const find = (type: string) => parts.find((part) => part.type === type)?.value;
  return { decimal: find("decimal") ?? ".", group: find("group") ?? "" };
}

export const deviceSeparators = readDeviceSeparators();

const toPlainDigits = (text: string): string =>
  text.replaceAll(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16)).replaceAll("−", "-");

/**
 * Phones offer the decimal separator of their language, and people paste numbers with groups. The last separator is the
 * decimal one, unless it stands there several times or as the device groups digits ("1,234").
 */
function toPlainNumber(text: string, { group }: Separators): string {
  const plain = toPlainDigits(text).replaceAll(/[\s'’]/g, "");
  const last = Math.max(plain.lastIndexOf("."), plain.lastIndexOf(","));
  const separator = plain.charAt(last);
  const isGroup =
    plain.indexOf(separator) !== last ||
    (separator === group && /^-?[1-9]\d{0,2}$/.test(plain.slice(0, last)) && plain.length - last === 4);
  const whole = plain.slice(0, last).replaceAll(/[.,]/g, "");
  return last === -1 || isGroup ? plain.replaceAll(/[.,]/g, "") : `${whole}.${plain.slice(last + 1)}`;
}

/** The number that a typed text holds, if any. */
export function safeStringToNumber(
  text: string | null | undefined,
  separators = deviceSeparators,
): number | undefined {
  const plain = toPlainNumber(text ?? "", separators);
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(plain) ? Number(plain) : undefined;
}

export const checkIfInputIsValidNumber = (text: string): boolean => safeStringToNumber(text) !== undefined;

/** The number that a field's text holds; 0 where it holds none. */
export const numberify = (text: string): number => safeStringToNumber(text) ?? 0;

/**
 * A typed number as the service reads it ("1234.5"). What is no number stays as typed. With "INT", only the whole
 * number at its beginning stays, which may still be just a sign.
 */
export function normalizeDigits(text: string, rule?: "INT"): string {
  const plain = toPlainNumber(text, deviceSeparators);
  if (rule === "INT") return /^-?\d*/.exec(plain)?.[0] ?? "";
  return safeStringToNumber(text) === undefined ? toPlainDigits(text) : plain;
}

/** What a field for amounts keeps of the typed text: a number within the limit, or the beginning of one. */
export function safeStringQuantity(text: string, limit: number, allowNegative = false): string {
  const typed = toPlainDigits(text).replaceAll(allowNegative ? /[^\d.,-]/g : /[^\d.,]/g, "");
  const value = numberify(typed);
  return Math.abs(value) <= limit ? typed : String(Math.sign(value) * limit);
}

/** The number with its suffix ("21st"). */
export function formatOrdinalNumber({ t }: I18n, number: number): string {
  const lastTwo = number % 100;
  const context = number <= 3 || (lastTwo >= 11 && lastTwo <= 13) ? String(lastTwo) : `x${number % 10}`;
  return `${number}${t("numbers.ordinal", { context })}`;
}
