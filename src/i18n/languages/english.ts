import { enUS } from "date-fns/locale/en-US";
import type { Language } from "#/i18n/texts/Language";
import { enFirst } from "#/translations/enFirst";

/** At first it knows only what the first screen says. */
export const english: Language = {
  texts: enFirst,
  isPlural: (count) => count !== 1,
  dateLocale: enUS,
};

/** The rest of its texts. */
export async function loadWholeEnglish(): Promise<Language> {
  const { enLater } = await import("#/translations/enLater");
  return { ...english, texts: { ...enFirst, ...enLater } };
}
