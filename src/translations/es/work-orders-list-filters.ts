/**
 * Holds the Spanish text for saving and browsing work order filters, split between a user's own
 * filters and those shared with the whole organization. The texts are fixed except
 * savedFiltersLabel, which puts {{label}} after a space. "No leídas" is feminine to agree with the
 * noun for work orders, which the sentence leaves out.
 */
export const workOrdersListFilters = {
  emptyFilterList: "Todavía no se ha guardado ningún filtro",
  emptyFilterText: "Los filtros guardados estarán disponibles tanto aquí como en la versión de escritorio.",
  filterName: "Nombre del filtro",
  makeFilterOrganizationWide: "Hacer visible este filtro para toda la organización",
  myFilters: "Mis filtros",
  nameError: "El filtro debe tener un nombre.",
  organizationFilters: "Filtros de toda la organización",
  saveToMyFilters: "Guardar en mis filtros",
  savedFiltersLabel: "Filtros guardados {{label}}",
  showUnreadFirst: "Mostrar no leídas primero",
} as const;
