import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";

/** The heading above the results of a search. `entities` is their name in the plural. */
export function useSearchTitle(entities: string, query: string): string | undefined {
  const { t, i18n } = useTranslation();
  if (query === "") return undefined;
  return t("entitiesContaining", { entities, quotedString: quoteQueryString2(i18n, query) });
}
