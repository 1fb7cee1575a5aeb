import { es } from "date-fns/locale/es";
import type { Language } from "#/i18n/texts/Language";
import { esResources } from "#/translations/esResources";

export const spanish: Language = {
  texts: esResources,
  isPlural: (count) => count !== 1,
  dateLocale: es,
};
