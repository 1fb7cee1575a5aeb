/**
 * Spanish text for the parts list, its search, its empty states and barcode attachment. Two
 * strings extend a shorter one through $t(), and the nested string receives the same values, so
 * the caller must pass those as well. For example, forAssetCount with assetName "Bomba", count 2
 * and asset "activos" gives "Para Bomba +2 activos". Likewise, atLocationArea needs both
 * locationName and area.
 */
export const partsList = {
  atLocation: "En {{locationName}}",
  atLocationArea: "$t(parts-list::atLocation) ({{area}})",
  barcodeSuccess: "¡El código de barras se adjuntó correctamente!",
  confirmAttachBarcode: "¿Estás seguro de que quieres adjuntar el código de barras a {{part}}?",
  emptyListText: "¿Cómo podemos romper algo que no sabemos qué es?",
  emptyListTextLink: "Comienza a añadir las {{parts}} que te encargas de mantener",
  emptySearchState: "No hay ninguna {{parts}} que contiene",
  forAsset: "Para {{assetName}}",
  forAssetCount: "$t(parts-list::forAsset) +{{count}} {{asset}}",
  newPart: "Nueva {{part}}",
  partsContainingQuery: "{{parts}} que contienen {{query}}",
} as const;
