import { getFoundLocales, setFoundLocales } from "#/data/storage/appValues";
import { waitUntilSafeToUseStorage } from "#/i18n/startUpGates";
import type { Language } from "#/i18n/texts/Language";
import { getDeviceLocales } from "#/platform/device/device";

export const fallbackLocale = "en-US";

interface LocaleEntry {
  /** How the language names itself. */
  label: string;
  status: string;
  /** Its texts come only when it is chosen; those of the fallback come with the program. */
  load?: () => Promise<Language>;
}

/** In the order in which they are offered. What isn't spoken here may still be somebody's choice from elsewhere. */
export const locales: Readonly<Record<string, LocaleEntry | undefined>> = {
  [fallbackLocale]: { label: "English", status: "Default" },
  "fr-CA": {
    label: "Français",
    status: "Bêta",
    load: async () => (await import("#/i18n/languages/french")).french,
  },
  "es-MX": {
    label: "Español",
    status: "Beta",
    load: async () => (await import("#/i18n/languages/spanish")).spanish,
  },
  "de-DE": { label: "Deutsch", status: "Beta" },
};

export const supportedLocales = Object.keys(locales).filter(
  (locale) => locale === fallbackLocale || locales[locale]?.load,
);

const getLanguagePart = (locale: string): string => locale.split("-", 1)[0] ?? locale;

/** A locale counts by its language: for "fr-FR" and "fr" this is "fr-CA". */
export const findOwnLocale = (locale: string): string | undefined =>
  supportedLocales.find((own) => getLanguagePart(own) === getLanguagePart(locale));

export const isLanguageLocaleSupported = (locale: string): boolean => !!findOwnLocale(locale);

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
