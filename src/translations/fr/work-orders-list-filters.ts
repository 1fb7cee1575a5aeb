/**
 * Holds the French texts for saved work order filters, both the user's own and those shared with
 * the organization. `savedFiltersLabel` ends in a `label` value that the caller supplies.
 */
export const workOrdersListFilters = {
  emptyFilterList: "Aucun filtre n’a été sauvegardé",
  emptyFilterText: "Les filtres sauvegardés seront disponibles ici et sur l’application web.",
  filterName: "Nom du filtre",
  makeFilterOrganizationWide: "Rendre ce filtre visible dans toute l’organisation",
  myFilters: "Mes filtres",
  nameError: "Le filtre doit avoir un nom.",
  organizationFilters: "Filtres de l’organisation",
  saveToMyFilters: "Sauvegarder dans mes filtres",
  savedFiltersLabel: "Filtres sauvegardés {{label}}",
  showUnreadFirst: "Afficher les non lus d’abord",
} as const;
