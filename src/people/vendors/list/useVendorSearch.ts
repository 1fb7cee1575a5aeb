import { useEntityLabels } from "#/i18n/entityLabels";
import { useVendorListQuery } from "#/people/vendors/list/useVendorListQuery";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { filterVendors } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { useSearchTitle } from "#/ui/search/useSearchTitle";

/** What the list and the picker share: all vendors are on the device, and searching asks nobody. */
export function useVendorSearch(componentId: string) {
  const labels = useEntityLabels();
  const search = useSearchBarProvider({ componentId });
  const { data, ...request } = useVendorListQuery();
  const canCreate = isPermissionAllowed(useOrganizationPermissions().vendors?.create);
  const all = data?.me?.organization?.vendors ?? [];
  const title = useSearchTitle(labels.vendors, search.query);
  return {
    ...search,
    request,
    canCreate,
    isLoaded: !!data?.me,
    /** Deleted ones count. */
    hasVendors: all.length > 0,
    vendors: sortByStringKeyAlphabetical("name", filterVendors(all, search.query)),
    title,
  };
}
