import { getFoundLocales, setFoundLocales } from "#/data/storage/appValues";
import { waitUntilSafeToUseStorage } from "#/i18n/startUpGates";
import { getDeviceLocales } from "#/platform/device/device";

export const supportedLocales = ["en-US", "fr-CA", "es-MX"] as const;

export const fallbackLocale = "en-US";

/** How each language names itself. A locale that isn't supported may still be somebody's choice from elsewhere. */
export const locales: Readonly<Record<string, { label: string; status: string } | undefined>> = {
  "de-DE": { label: "Deutsch", status: "Beta" },
  "es-MX": { label: "Español", status: "Beta" },
  "en-US": { label: "English", status: "Default" },
  "fr-CA": { label: "Français", status: "Bêta" },
};

export const getLanguagePart = (locale: string): string => locale.split("-", 1)[0] ?? locale;

const supportedLanguages = supportedLocales.map(getLanguagePart);

/** A locale counts by its language: "fr-FR" and "fr" are supported because "fr-CA" is. */
export const isLanguageLocaleSupported = (locale: string): boolean =>
  supportedLanguages.includes(getLanguagePart(locale));

function formatShortDate(locale: string | undefined): string {
  const date = new Date(2019, 11, 13);
  try {
    return date.toLocaleDateString(locale);
  } catch {
    return date.toLocaleDateString();
  }
}

/** The English locale that puts day, month and year in the same order. */
export function getLocaleEquivalentFromDateString(locale?: string): "en-US" | "en-GB" | "en-CA" {
  const text = formatShortDate(locale);
  const [month, day, year] = [text.indexOf("12"), text.indexOf("13"), text.indexOf("19")] as const;
  if (year <= month && year <= day) return "en-CA";
  return month > day ? "en-GB" : "en-US";
}

/** The person's languages, best first, then English locales for their ways to write a date. */
function detectLocales(): string[] {
  const preferred = getDeviceLocales().filter(Boolean);
  const found = [
    ...preferred,
    ...preferred.map(getLocaleEquivalentFromDateString),
    getLocaleEquivalentFromDateString(),
    fallbackLocale,
  ];
  return [...new Set(found.map((locale) => locale.replace("_", "-")))];
}

let detected: readonly string[] | undefined;

const describeDevice = () => getDeviceLocales().join();

/** Looked up once, and not before somebody asks: formatting a first date takes its time. */
export function getDetectedLocales(): readonly string[] {
  if (!detected) {
    const found = detectLocales();
    detected = found;
    void waitUntilSafeToUseStorage().then(() => setFoundLocales({ device: describeDevice(), found }));
  }
  return detected;
}

/**
 * Takes over what was found last time if the device still speaks the same languages: the first request of a start needs
 * the locales, and would wait until a date has been formatted.
 */
export async function recallDetectedLocales(): Promise<void> {
  const last = await getFoundLocales();
  if (last?.device === describeDevice()) detected ??= last.found;
}

/** The best of the person's languages that the app speaks. */
export const findSupportedLocale = (): string =>
  getDeviceLocales().find(isLanguageLocaleSupported) ??
  getDetectedLocales().find(isLanguageLocaleSupported) ??
  fallbackLocale;
