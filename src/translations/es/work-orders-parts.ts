/**
 * Gives the Spanish text for parts on a work order. Count picks "unidad" or "unidades" but
 * {{quantity}} is what appears, so pass both: 3 and "5 €" give "3 unidades x 5 €".
 */
export const workOrdersParts = {
  noPartsOnThisWorkOrder: "No hay {{parts}} en esta {{workOrder}}",
  quantityUnitCost: "{{quantity}} unidad x {{cost}}",
  quantityUnitCost_plural: "{{quantity}} unidades x {{cost}}",
} as const;
