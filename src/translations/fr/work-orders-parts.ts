/**
 * Holds the French texts for a work order's parts. They display `quantity`, but i18next picks the
 * plural by `count`, so a call needs both: 3 gives "3 unités x …".
 */
export const workOrdersParts = {
  noPartsOnThisWorkOrder: "Il n’y a aucune {{part, lowercase}} sur ce {{workOrder, lowercase}}",
  quantityUnitCost: "{{quantity}} unité x {{cost}}",
  quantityUnitCost_plural: "{{quantity}} unités x {{cost}}",
} as const;
