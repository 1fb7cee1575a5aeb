import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";

/** Stands above the categories that a search has found. */
export function useSearchTitle(query: string): string | undefined {
  const { t, i18n } = useTranslation();
  const { categories } = useEntityLabels();
  if (query === "") return undefined;
  return t("entitiesContaining", { entities: categories, quotedString: quoteQueryString2(i18n, query) });
}
