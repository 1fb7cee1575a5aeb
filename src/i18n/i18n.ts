import type { Locale } from "date-fns";
import { useSyncExternalStore } from "react";
import { getSelectedLanguage, setSelectedLanguage } from "#/data/storage/appValues";
import { expandText, hasText, joinFragments, type Fragment, type Options } from "#/i18n/texts/expandText";
import type { Language, Texts } from "#/i18n/texts/Language";
import { english as firstEnglish, loadWholeEnglish } from "#/i18n/languages/english";
import {
  fallbackLocale,
  findOwnLocale,
  findSupportedLocale,
  isLanguageLocaleSupported,
  locales,
  recallDetectedLocales,
} from "#/i18n/locales";
import { i18nInitialized, waitUntilSafeToUseStorage } from "#/i18n/startUpGates";
import type { Translate } from "#/i18n/Translate";
import { logger } from "#/outside/logger";
import { setPageLanguage } from "#/platform/device/pageLanguage";
import { loadCode } from "#/platform/runtime/loadCode";
import { makeListeners } from "#/platform/runtime/makeListeners";

/** Given as the count of a text that names one or several things without a number. */
export enum ObjectCount {
  NONE = 0,
  ONE = 1,
  MULTIPLE = 2,
}

export interface I18n {
  /** The tag of the language in use ("fr-CA"). */
  readonly language: string;
  readonly t: Translate;
  readonly exists: (key: string) => boolean;
  /** Month and weekday names of the language, and distances in words: for the functions of date-fns. */
  readonly dateLocale: Locale;
  /** A text in pieces, for components in its midst. */
  readonly getFragments: (key: string, options: Options) => Fragment[];
}

let english = firstEnglish;

const madeAtRunTime: Record<string, Texts> = {};

/** Adds texts that aren't in the resources; they are made anew whenever one is looked up. */
export function addNamespace(name: string, makeTexts: () => Texts): void {
  Object.defineProperty(madeAtRunTime, name, { get: makeTexts, configurable: true });
}

function speak(tag: string, language: Language): I18n {
  const languages = [{ ...language, texts: madeAtRunTime }, ...new Set([language, english])];
  const getFragments = (key: string, options: Options) => expandText(languages, key, options);
  return {
    language: tag,
    t: (key: string, options: Options = {}) => joinFragments(getFragments(key, options)),
    exists: (key) => hasText(languages, key),
    dateLocale: language.dateLocale,
    getFragments,
  };
}

let wantedLocale = findSupportedLocale();
let spoken = english;
let current = speak(wantedLocale, spoken);
const languageListeners = makeListeners();
const textListeners = makeListeners();

function changeTexts(locale: string, language: Language): void {
  spoken = language;
  current = speak(locale, language);
  textListeners.call();
}

/** Calls the listener once other texts are spoken; returns its remover. An account may name a language without any. */
export const onLanguageChanged = languageListeners.add;

/** Also hears when the texts of all screens have joined those of the first one. */
export const onTextsChanged = textListeners.add;

async function changeLanguage(locale: string): Promise<void> {
  wantedLocale = locale;
  const load = locales[findOwnLocale(locale) ?? fallbackLocale]?.load;
  const language = load ? await loadCode(load) : english;
  // Somebody may have chosen another one meanwhile.
  if (wantedLocale !== locale) return;
  const isSpoken = language === spoken;
  changeTexts(locale, language);
  setPageLanguage(language === english ? fallbackLocale : locale);
  if (!isSpoken) languageListeners.call();
}

let allTexts: Promise<void> | undefined;

/** Resolves when the texts of all screens are there: those of the first one come with the program. */
export function waitForAllTexts(): Promise<void> {
  allTexts ??= loadCode(loadWholeEnglish).then((whole) => {
    const wasSpoken = spoken === english;
    english = whole;
    changeTexts(current.language, wasSpoken ? whole : spoken);
  });
  return allTexts;
}

export const getCurrentLocale = (): string => current.language;

/** Speaks this language as soon as its texts are there, also after a restart. */
export async function ensureLanguage(locale: string): Promise<void> {
  if (locale === wantedLocale) return;
  console.info(`[Language] Changing language to: ${locale}`);
  await Promise.all([changeLanguage(locale), setSelectedLanguage(locale)]);
}

/** The stored choice wins over the device's languages. */
async function startWithStoredLanguage(): Promise<void> {
  try {
    await waitUntilSafeToUseStorage();
    const [stored]: [unknown, void] = await Promise.all([getSelectedLanguage(), recallDetectedLocales()]);
    const isUsable = typeof stored === "string" && isLanguageLocaleSupported(stored);
    const locale = isUsable ? stored : wantedLocale;
    console.info(`[Language] Detecting stored language to: ${locale}`);
    await changeLanguage(locale);
  } catch (error) {
    logger.error(error, { from: "i18n::startWithStoredLanguage" });
  }
  i18nInitialized();
}

void startWithStoredLanguage();

/** For code outside components. Components take theirs from `useTranslation`, or they keep the old language. */
export const i18n: I18n = {
  get language() {
    return current.language;
  },
  t: (key: string, options: Options = {}) => joinFragments(current.getFragments(key, options)),
  exists: (key) => current.exists(key),
  get dateLocale() {
    return current.dateLocale;
  },
  getFragments: (key, options) => current.getFragments(key, options),
};

/** A new object whenever the texts change. What was made of the texts stays valid while this is the same object. */
export const getCurrentI18n = (): I18n => current;

/** Renders the component anew when the language changes. */
export function useTranslation(): { t: Translate; i18n: I18n } {
  const speaker = useSyncExternalStore(onTextsChanged, getCurrentI18n, getCurrentI18n);
  return { t: speaker.t, i18n: speaker };
}
