/**
 * Formats part lines on a work order; `count` selects "unit" or "units" while `quantity` is what
 * gets printed, so both must be passed.
 */
export const workOrdersParts = {
  noPartsOnThisWorkOrder: "There are no {{parts}} on this {{workOrder}}",
  quantityUnitCost: "{{quantity}} unit x {{cost}}",
  quantityUnitCost_plural: "{{quantity}} units x {{cost}}",
} as const;
