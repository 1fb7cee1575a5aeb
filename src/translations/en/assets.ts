/**
 * Holds the English texts for assets, with the nouns passed in as placeholders such as `{{asset}}`
 * and `{{workOrders}}`. Some texts are pieces of others: `underLocation` begins with a space
 * because `assetsUnderLocation` joins `{{assets}}{{under}}` without one, so "Pumps" and " under
 * Hall 2" give "Pumps under Hall 2". `locatedAt` also brings its own space. `emptySearchState`
 * pulls in `list.emptySearch` by its key through `$t(...)`, so renaming that key breaks it. In
 * i18next's suffix style, `teamInCharge_plural` is the form of `teamInCharge` for a count other
 * than one.
 */
export const assets = {
  actions: {
    assignAsset: "Assign {{asset}}",
    copyToNewAsset: "Copy to New {{asset}}",
    createAsset: "Create {{asset}}",
    createNewAsset: "Create a new {{asset}}",
  },
  assetPicker: {
    all: "All",
    allAssets: "All {{assets}}",
    assetsUnderLocation: "{{assets}}{{under}}",
    assetsWithQueryUnder: "{{assets}} with {{query}}{{under}}",
    labelWithQuery: "{{label}} with {{query}}",
    none: "None",
    otherAssets: "Other {{assets}}",
    underLocation: " under {{location}}",
  },
  assetTypePicker: {
    assetType: "{{asset}} Type",
    createType: "Create Type",
    emptyText: "Ask your Administrator to create some {{asset}} Types",
    filteredSectionTitle: "Types containing {{query}}",
    noAssetTypesYet: "There aren’t any {{asset}} Types yet.",
    placeholder: "Enter {{asset}} type",
    startAddingTypes: "Start adding {{asset}} types",
  },
  assetsContainer: {
    bulletOneText:
      "All the equipment and tools that you are in charge of either operating or maintaining.\n\nBy adding them here you’ll be able to see their {{workOrders}} and keep track of their uptime.",
    bulletOneTitle: "What are {{assets}}?",
    bulletTwoText:
      "You can attach pictures or files to every {{asset}} and their {{location}}. Include any additional information your {{team}} will need to get the job done.",
    bulletTwoTitle: "Adding {{assets}} is easy!",
    newAssetForOrg: "New {{asset}} for {{org}}",
  },
  barcodePrompt: "Are you sure you want to attach the barcode to the {{asset}}?",
  details: {
    assetTypes: "{{asset}} Types",
    parentAsset: "Parent {{asset}}",
    teamInCharge: "{{team}} in charge",
    teamInCharge_plural: "{{teams}} in charge",
  },
  form: {
    assetNamePlaceholder: "Enter {{asset}} Name",
    assignLocation: "Assign {{location}}",
    nameError: "You need to provide a name for your {{asset}}",
    namePlaceholder: "Enter Name",
    newSubAsset: "New {{name}}",
  },
  list: {
    assetsContainingQuery: "{{assets}} containing {{query}}",
    emptyListText: "Start adding the {{assets}} you’re in charge of maintaining",
    emptyListTitle: "How can we break it if we don’t know what it is?",
    emptySearch: "There are no {{assets}} containing",
    emptySearchState: "$t(assets::list.emptySearch) {{query}}.",
    locatedAt: " At {{locationName}}",
    seeAllAssets: "See all {{assets}}",
  },
  newAsset: "New {{asset}}",
  picker: {
    parentError: "Can’t assign {{assetName}} as its own parent.",
    subAssetError: "{{assetName}} has a parent itself, and can’t be one.",
  },
} as const;
