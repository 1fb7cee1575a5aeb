/**
 * Labels saved work order filters, keeping personal filters apart from those visible to the whole
 * organization. `nameError` covers a missing name, and `savedFiltersLabel` appends a
 * caller-supplied `label`.
 */
export const workOrdersListFilters = {
  emptyFilterList: "No filters have been saved yet",
  emptyFilterText: "Saved Filters will be available on both here and on the Desktop version.",
  filterName: "Filter Name",
  makeFilterOrganizationWide: "Make this Filter visible organization wide",
  myFilters: "My Filters",
  nameError: "Filter must have a name.",
  organizationFilters: "Organization Wide Filters",
  saveToMyFilters: "Save to My Filters",
  savedFiltersLabel: "Saved filters {{label}}",
  showUnreadFirst: "Show Unread First",
} as const;
