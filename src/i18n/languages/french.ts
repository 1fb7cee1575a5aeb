import { fr } from "date-fns/locale/fr";
import type { Language } from "#/i18n/texts/Language";
import { frResources } from "#/translations/frResources";

export const french: Language = {
  texts: frResources,
  isPlural: (count) => count >= 2,
  dateLocale: fr,
};
