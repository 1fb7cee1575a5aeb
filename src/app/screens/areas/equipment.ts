import { screen, type Screens } from "#/app/screens/kinds";

export const equipment = {
  "screens.assets": screen(async () => (await import("#/equipment/tab/AssetsTabScreen")).AssetsTabScreen),
  "screens.asset.picker": screen(
    async () => (await import("#/equipment/shared/pickers/AssetPickerScreen")).AssetPickerScreen,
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
    async () => (await import("#/equipment/shared/linked/AssetMetersScreen")).AssetMetersScreen,
  ),
  "screens.asset.details.parts": screen(
    async () => (await import("#/equipment/shared/linked/AssetPartsScreen")).AssetPartsScreen,
  ),
  "screens.asset.type.picker": screen(
    async () => (await import("#/equipment/assets/types/AssetTypePickerScreen")).AssetTypePickerScreen,
  ),
  "screens.asset.details.children": screen(
    async () => (await import("#/equipment/children/AssetChildrenScreen")).AssetChildrenScreen,
  ),
  "screens.location.picker": screen(
    async () => (await import("#/equipment/shared/pickers/LocationPickerScreen")).LocationPickerScreen,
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
    async () => (await import("#/equipment/shared/linked/LocationAssetsScreen")).LocationAssetsScreen,
  ),
  "screens.location.details.meters": screen(
    async () => (await import("#/equipment/shared/linked/LocationMetersScreen")).LocationMetersScreen,
  ),
  "screens.location.details.parts": screen(
    async () => (await import("#/equipment/shared/linked/LocationPartsScreen")).LocationPartsScreen,
  ),
  "screens.location.details.children": screen(
    async () => (await import("#/equipment/children/LocationChildrenScreen")).LocationChildrenScreen,
  ),
} satisfies Partial<Screens>;
