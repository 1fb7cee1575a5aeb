import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { quoteQueryString2 } from "#/i18n/quotes";
import { useVendorListQuery } from "#/people/shared/useVendorListQuery";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { filterVendors } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

/** What the list and the picker share: all vendors are on the device, and searching asks nobody. */
export function useVendorSearch(componentId: string) {
  const { t, i18n } = useTranslation();
  const labels = useEntityLabels();
  const search = useSearchBarProvider({ componentId });
  const { data, ...request } = useVendorListQuery();
  const canCreate = isPermissionAllowed(useOrganizationPermissions().vendors?.create);
  const all = data?.me?.organization?.vendors ?? [];
  const quotedString = quoteQueryString2(i18n, search.query);
  return {
    ...search,
    request,
    canCreate,
    isLoaded: !!data?.me,
    /** Deleted ones count. */
    hasVendors: all.length > 0,
    vendors: sortByStringKeyAlphabetical("name", filterVendors(all, search.query)),
    title: search.query ? t("entitiesContaining", { entities: labels.vendors, quotedString }) : undefined,
  };
}
