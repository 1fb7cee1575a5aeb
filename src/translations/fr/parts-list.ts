/**
 * Provides the French text for a list of parts, including barcode linking, search results and
 * empty states. Two entries extend another by nesting it, so a change to the inner text carries
 * over: atLocation with "Entrepôt" and area "A3" makes atLocationArea read "Entrepôt (A3)".
 * Likewise forAssetCount puts "+{{count}}" after the named asset, so for three assets with one
 * named, a count of 2 gives "Pour Pompe +2" and then the asset label. The values used by the inner
 * text must therefore be passed to the outer lookup as well.
 */
export const partsList = {
  atLocation: "{{locationName}}",
  atLocationArea: "$t(parts-list::atLocation) ({{area}})",
  barcodeSuccess: "Code barre lié avec succès!",
  confirmAttachBarcode: "Voulez-vous lier le code barre à cette {{part}}?",
  emptyListText: "Comment pouvons-nous briser ce qui n’existe pas?",
  emptyListTextLink: "Ajoutez les {{parts}} qui relèvent de votre responsabilité",
  emptySearchState: "Il n’y a aucune {{part}} avec les mots-clés",
  forAsset: "Pour {{assetName}}",
  forAssetCount: "$t(parts-list::forAsset) +{{count}} {{asset}}",
  newPart: "Nouvelle {{part}}",
  partsContainingQuery: "{{parts}} contenant les mots-clés {{query}}",
} as const;
