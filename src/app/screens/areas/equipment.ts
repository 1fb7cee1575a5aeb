import { screen, type Screens } from "#/app/screens/kinds";

export const equipment = {
  "screens.assets": screen(async () => (await import("#/equipment/tab/AssetsTabScreen")).AssetsTabScreen),
  "screens.asset.picker": screen(
    async () => (await import("#/equipment/pickers/AssetPickerScreen")).AssetPickerScreen,
  ),
  "screens.asset.create": screen(
    async () => (await import("#/equipment/assets/form/AssetCreateScreen")).AssetCreateScreen,
  ),
  "screens.asset.edit": screen(
    async () => (await import("#/equipment/assets/form/AssetEditScreen")).AssetEditScreen,
  ),
  "screens.asset.details": screen(
    async () => (await import("#/equipment/assets/details/AssetDetailsScreen")).AssetDetailsScreen,
  ),
  "screens.asset.details.meters": screen(
    async () => (await import("#/equipment/related/AssetMetersScreen")).AssetMetersScreen,
  ),
  "screens.asset.details.parts": screen(
    async () => (await import("#/equipment/related/AssetPartsScreen")).AssetPartsScreen,
  ),
  "screens.asset.type.picker": screen(
    async () => (await import("#/equipment/assets/types/AssetTypePickerScreen")).AssetTypePickerScreen,
  ),
  "screens.asset.details.children": screen(
    async () => (await import("#/equipment/related/children/AssetChildrenScreen")).AssetChildrenScreen,
  ),
  "screens.location.picker": screen(
    async () => (await import("#/equipment/pickers/LocationPickerScreen")).LocationPickerScreen,
  ),
  "screens.location.create": screen(
    async () => (await import("#/equipment/locations/form/LocationCreateScreen")).LocationCreateScreen,
  ),
  "screens.location.edit": screen(
    async () => (await import("#/equipment/locations/form/LocationEditScreen")).LocationEditScreen,
  ),
  "screens.location.details": screen(
    async () => (await import("#/equipment/locations/details/LocationDetailsScreen")).LocationDetailsScreen,
  ),
  "screens.location.details.assets": screen(
    async () => (await import("#/equipment/related/LocationAssetsScreen")).LocationAssetsScreen,
  ),
  "screens.location.details.meters": screen(
    async () => (await import("#/equipment/related/LocationMetersScreen")).LocationMetersScreen,
  ),
  "screens.location.details.parts": screen(
    async () => (await import("#/equipment/related/LocationPartsScreen")).LocationPartsScreen,
  ),
  "screens.location.details.children": screen(
    async () => (await import("#/equipment/related/children/LocationChildrenScreen")).LocationChildrenScreen,
  ),
} satisfies Partial<Screens>;
