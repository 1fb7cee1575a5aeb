import type { Locale } from "date-fns";
import { enCA } from "date-fns/locale/en-CA";
import { enGB } from "date-fns/locale/en-GB";
import { enUS } from "date-fns/locale/en-US";
import type { I18n } from "#/i18n/i18n";
import { getDetectedLocales } from "#/i18n/locales";

/**
 * How people write dates is their choice, apart from their language: the order of day, month and year, and the clock
 * of 12 or 24 hours. Each way goes by the English locale that writes so.
 */
const styles: Readonly<Record<string, Locale | undefined>> = {
  "en-us": enUS,
  "en-ca": enCA,
  "en-gb": enGB,
  "en-au": enGB,
  "en-nz": enGB,
  "en-ie": enGB,
  "en-za": enGB,
};

const findStyle = (code: string): Locale | undefined => styles[code.toLowerCase()];

const getDeviceStyle = (): Locale =>
  getDetectedLocales()
    .map(findStyle)
    .find((style) => style !== undefined) ?? enGB;

/** The style of a date-format locale ("en-CA"), else that of the device. */
export const getLocaleFromDateFormat = (code?: string | null): Locale =>
  findStyle(code ?? "") ?? getDeviceStyle();

/** Describes a date-format locale to the person who chooses one ("MM/DD/YYYY – 11:59 PM"). */
export function getDateFormatFromLocaleCode(
  { t }: I18n,
  code: string | null | undefined,
  dateOnly = false,
): string | undefined {
  const descriptions = new Map([
    ["en-US", t("dates::dateFormats.option1")],
    ["en-GB", t("dates::dateFormats.option2")],
    ["en-CA", t("dates::dateFormats.option3")],
    ...["en-AU", "en-NZ", "en-IE", "en-ZA"].map((other) => [other, "DD/MM/YYYY 23:59"] as const),
  ]);
  const description = descriptions.get(code ?? "");
  return dateOnly ? description?.split(" ", 1)[0] : description;
}
