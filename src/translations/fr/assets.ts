/**
 * Holds the French text for assets: picking, creating, listing and linking them to a barcode.
 * {{under}} is joined without a space, so its text brings its own, as underLocation does:
 * "Machines" and " situés au Dépôt" give "Machines situés au Dépôt". list.emptySearchState reuses
 * list.emptySearch through $t(), and the outer call must supply {{asset}} for the nested text as
 * well as {{query}}. teamInCharge is chosen by count and switches from {{team}} to {{teams}} above
 * one. Forms such as "Nouvel" and "d’" suit a noun that starts with a vowel sound.
 */
export const assets = {
  actions: {
    assignAsset: "Assigner un {{asset}}",
    copyToNewAsset: "Dupliquer cet {{asset}}",
    createAsset: "Créer un {{asset}}",
    createNewAsset: "Créer un nouvel {{asset}}",
  },
  assetPicker: {
    all: "Tout",
    allAssets: "Tous les {{assets}}",
    assetsUnderLocation: "{{assets}}{{under}}",
    assetsWithQueryUnder: "{{assets}} avec {{query}}{{under}}",
    labelWithQuery: "{{label}} avec {{query}}",
    none: "Aucun",
    otherAssets: "Autres {{assets}}",
    underLocation: " situés au {{location}}",
  },
  assetTypePicker: {
    assetType: "Type d’{{asset, lowercase}}",
    createType: "Créer un type",
    emptyText: "Demandez à votre administrateur de créer quelques types d’{{asset}}",
    filteredSectionTitle: "Les types avec les mots-clés {{query}}",
    noAssetTypesYet: "Il n’y a aucun type d’{{asset}}.",
    placeholder: "Saisir le type d’{{asset}}",
    startAddingTypes: "Commencez à ajouter des types à vos {{asset}}",
  },
  assetsContainer: {
    bulletOneText:
      "Tous les équipements et outils que vous utilisez ou dont l’entretien relève de votre responsabilité.\n\nEn les ajoutant ici, vous serez en mesure de voir leurs {{workOrders}}, ainsi que d’assurer leur suivi.",
    bulletOneTitle: "Qu’est-ce qu’un {{asset}}?",
    bulletTwoText:
      "Vous pouvez joindre des images ou fichiers à chaque {{asset}} et à leur {{location}}. Ajoutez également toute information pertinente à la réalisation des tâches par votre {{team}}.",
    bulletTwoTitle: "Ajouter des {{assets}}, un jeu d’enfant!",
    newAssetForOrg: "Nouvel {{asset}} pour {{org}}",
  },
  barcodePrompt: "Voulez-vous lier le code barre à l’{{asset}}?",
  details: {
    assetTypes: "Types d’{{asset}}",
    parentAsset: "{{asset}} parent",
    teamInCharge: "{{team}} responsable",
    teamInCharge_plural: "{{teams}} responsables",
  },
  form: {
    assetNamePlaceholder: "Saisir le nom de l’{{asset}}",
    assignLocation: "Assigner un {{location}}",
    nameError: "Vous devez saisir un nom pour votre {{asset}}.",
    namePlaceholder: "Saisir le nom",
    newSubAsset: "Nouveau {{name}}",
  },
  list: {
    assetsContainingQuery: "{{assets}} avec les mots-clés {{query}}",
    emptyListText: "Ajoutez les {{assets}} qui relèvent de votre responsabilité",
    emptyListTitle: "Comment pouvons-nous briser ce qui n’existe pas?",
    emptySearch: "Il n’y a aucun {{asset}} avec les mots-clés",
    emptySearchState: "$t(assets::list.emptySearch) {{query}}.",
    locatedAt: " à {{locationName}}",
    seeAllAssets: "Voir tous les {{assets}}",
  },
  newAsset: "Nouvel {{asset}}",
  picker: {
    parentError: "Impossible de désigner {{assetName}} comme son propre parent.",
    subAssetError: "{{assetName}} a déjà un parent et ne peut pas en être un.",
  },
} as const;
