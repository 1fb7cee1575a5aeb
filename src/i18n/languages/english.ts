import { enUS } from "date-fns/locale/en-US";
import type { Language } from "#/i18n/Language";
import { enResources } from "#/translations/enResources";

export const english: Language = {
  texts: enResources,
  isPlural: (count) => count !== 1,
  dateLocale: enUS,
};
