/**
 * Words asset screens in Spanish: picker, types, form, list and introduction. The picker titles
 * are built from parts: `underLocation` starts with a space because `{{under}}` is attached
 * without one, so "Activos", "bomba" and "Planta 1" give "Activos con bomba en Planta 1", and an
 * empty `under` simply ends the title earlier. `list.emptySearchState` nests `list.emptySearch`
 * and adds the query and a full stop. `teamInCharge` takes `team` for count 1 and `teams` through
 * its plural form. Articles and adjectives around `{{asset}}` are masculine, as in "Nuevo
 * {{asset}}", so a feminine term would not agree.
 */
export const assets = {
  actions: {
    assignAsset: "Asignar {{asset}}",
    copyToNewAsset: "Copiar a Nuevo {{asset}}",
    createAsset: "Crear {{asset}}",
    createNewAsset: "Crear nuevo {{asset}}",
  },
  assetPicker: {
    all: "Todos",
    allAssets: "Todos los {{assets}}",
    assetsUnderLocation: "{{assets}}{{under}}",
    assetsWithQueryUnder: "{{assets}} con {{query}}{{under}}",
    labelWithQuery: "{{label}} con {{query}}",
    none: "Ninguno",
    otherAssets: "Otros {{assets}}",
    underLocation: " en {{location}}",
  },
  assetTypePicker: {
    assetType: "Tipo de {{asset}}",
    createType: "Crear Tipo",
    emptyText: "Solicite a su Administrador que cree Tipos de {{asset}}",
    filteredSectionTitle: "Tipos que contengan {{query}}",
    noAssetTypesYet: "No hay ningún Tipo de {{asset}} todavía.",
    placeholder: "Ingresa el tipo de {{asset}}",
    startAddingTypes: "Empieza a agregar tipos de {{asset}}",
  },
  assetsContainer: {
    bulletOneText:
      "Todos los equipos y herramientas que estés a cargo de operar o mantener.\nCreándolos podrás acceder a las tareas relacionadas a ellos y hacer un seguimiento de su tiempo de actividad.",
    bulletOneTitle: "¿Qué es un {{asset}}?",
    bulletTwoText:
      "Puedes adjuntar imágenes o archivos a cada {{asset}} y su {{location}}. Incluye cualquier información adicional que tu {{team}} deba saber para realizar el trabajo.",
    bulletTwoTitle: "¡Crear {{assets}} es fácil!",
    newAssetForOrg: "Nuevo {{asset}} en {{org}}",
  },
  barcodePrompt: "¿Estás seguro que quieres adjuntar el código de barras al {{asset}}?",
  details: {
    assetTypes: "Tipos de {{asset}}",
    parentAsset: "{{asset}} Padre",
    teamInCharge: "{{team}} a cargo",
    teamInCharge_plural: "{{teams}} a cargo",
  },
  form: {
    assetNamePlaceholder: "Ingresa el nombre del {{asset}}",
    assignLocation: "Asignar {{location}}",
    nameError: "Por favor, ingresa un nombre para tu {{asset}}",
    namePlaceholder: "Ingresar Nombre",
    newSubAsset: "Nuevo {{name}}",
  },
  list: {
    assetsContainingQuery: "{{assets}} que contengan {{query}}",
    emptyListText: "Añade los {{assets}} de los que estás a cargo",
    emptyListTitle: "¿Cómo podemos romper algo que no sabemos qué es?",
    emptySearch: "No existen {{assets}} que contengan",
    emptySearchState: "$t(assets::list.emptySearch) {{query}}.",
    locatedAt: " En {{locationName}}",
    seeAllAssets: "Ver todos los {{assets}}",
  },
  newAsset: "Nuevo {{asset}}",
  picker: {
    parentError: "No se puede asignar {{assetName}} como su propio padre.",
    subAssetError: "{{assetName}} ya tiene un padre y no puede serlo a su vez.",
  },
} as const;
