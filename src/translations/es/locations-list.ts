/**
 * Spanish text for the location list, including its empty states. Some strings take the plural
 * {{locations}} and others the singular {{location}}, so a caller has to pass the form that the
 * string names. emptyListSearch stops just before the search term and has no placeholder for it,
 * which leaves the term to be shown after the text.
 */
export const locationsList = {
  allLocations: "Todas las {{locations}}",
  createLocation: "Crear {{location}}",
  emptyListSearch: "No hay {{locations}} que contengan",
  emptyListSubtext:
    "Empieza añadiendo las {{locations}} que tienes a tu cargo. ¡Así podrás realizar un seguimiento de sus {{workOrders}}!",
  emptyListTitle: "Todavía no hay ninguna {{locations}}.",
  newLocations: "Nueva {{location}}",
  noLocationsYet: "No hay {{locations}} todavía.",
  startAddingLocations: "Comience a agregar {{location}}",
} as const;
