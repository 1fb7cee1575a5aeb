/**
 * Holds the French texts of the work order list: headings, search results and a separate empty
 * state for each view, such as calendar, completed, open, own and unassigned. The term for a work
 * order is passed in and put in lower case inside sentences, but `doneTabTitle` opens with it and
 * leaves its case alone. "Aucun" and "complétés" are fixed, so the term has to be masculine.
 */
export const workOrdersList = {
  allOpenWorkOrders: "Tous les {{workOrders, lowercase}} ouverts",
  allOpenWorkOrdersFiltered: "Résultats pour les {{workOrders, lowercase}} ouverts",
  allUnassignedWorkOrdersDone:
    "Tous les {{workOrders, lowercase}} auxquels vous n’êtes pas assigné ont été complétés.",
  doneTabTitle: "{{workOrders}} complétés (les plus récents d’abord)",
  emptyCalendarText: "Il n’y a aucun {{workOrder, lowercase}} créé ou dû pour cette journée.",
  emptyCompletedWorkOrder: "Il n’y a aucun {{workOrder, lowercase}} complété!",
  emptyCompletedWorkOrderSubtext: "Votre {{team, lowercase}} n’a complété aucun {{workOrder, lowercase}}!",
  emptyFilterState: "Il n’y a aucun {{workOrder, lowercase}} répondant aux critères de votre recherche.",
  emptyList: "Cette liste est vide!",
  emptyOpenWorkOrderSubtext: "Il n’y a aucun {{workOrder, lowercase}} en cours pour {{organizationName}}.",
  emptyOpenWorkOrderTitle: "Vous avez tout fait!",
  emptyOwnWorkOrders: "Il n’y a aucun {{workOrder, lowercase}} assigné à vous.",
  emptyUnassignedWorkOrders: "Il n’y a aucun {{workOrder, lowercase}} sur lequel vous n’êtes pas assigné.",
  showMoreDone: "Afficher plus d’éléments complétés",
  showingResult: "Résultats de la recherche",
} as const;
