import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useEntityLabels } from "#/i18n/entityLabels";
import { VendorListQueryDocument } from "#/people/vendors/list/VendorListQuery.generated";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { filterVendors } from "#/ui/lists/searchFilters";
import { sortByStringKeyAlphabetical } from "#/ui/lists/sorting";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";
import { useSearchTitle } from "#/ui/search/useSearchTitle";

/** Shared by the vendor list and the picker. All vendors are loaded at once, so the search runs on the device. */
export function useVendorSearch(componentId: string) {
  const labels = useEntityLabels();
  const search = useSearchBarProvider({ componentId });
  const { data, ...request } = useZLQuery(VendorListQueryDocument);
  const canCreate = isPermissionAllowed(useOrganizationPermissions().vendors?.create);
  const all = data?.me?.organization?.vendors;
  const title = useSearchTitle(labels.vendors, search.query);
  return {
    ...search,
    request,
    canCreate,
    isLoaded: !!all,
    /** Also true if all of them are deleted. */
    hasVendors: !!all?.length,
    vendors: sortByStringKeyAlphabetical("name", filterVendors(all ?? [], search.query)),
    title,
  };
}
