/**
 * Gives the parts list its labels, empty states and barcode messages. Two entries extend another
 * by nesting, and the nested text receives the same values: `atLocationArea` yields "At Plant 1
 * (Shelf 3)", and `forAssetCount` with count 2 yields "For Pump +2 Assets".
 */
export const partsList = {
  atLocation: "At {{locationName}}",
  atLocationArea: "$t(parts-list::atLocation) ({{area}})",
  barcodeSuccess: "Barcode attached successfully!",
  confirmAttachBarcode: "Are you sure you want to attach the barcode to {{part}}?",
  emptyListText: "How can we break it if we don’t know what it is?",
  emptyListTextLink: "Start adding the {{parts}} you’re in charge of maintaining",
  emptySearchState: "There are no {{parts}} containing",
  forAsset: "For {{assetName}}",
  forAssetCount: "$t(parts-list::forAsset) +{{count}} {{asset}}",
  newPart: "New {{part}}",
  partsContainingQuery: "{{parts}} containing {{query}}",
} as const;
