import { enUS } from "date-fns/locale/en-US";
import type { Language } from "#/i18n/texts/Language";
import { enResources } from "#/translations/enResources";

/** Tests needn't wait for the texts that come later in the app. */
export const english: Language = { texts: enResources, isPlural: (count) => count !== 1, dateLocale: enUS };

export const loadWholeEnglish = async (): Promise<Language> => english;
