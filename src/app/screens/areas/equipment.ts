/*
 * Ties the asset and location screens to functions that import their code, each under the plain
 * `screen` kind. Assets and locations run in parallel: where both have a screen for the same
 * purpose, such as details, meters, parts or children, each name leads to a module of its own. A
 * change made for one therefore has to be considered for the other.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * `loadOfflineScreens` looks up `screens.assets` by its name to preload it, so a new name for that
 * key has to be entered there as well as in `ScreenName`.
 */
export const equipment = {
  "screens.assets": screen(() => import("#/equipment/tab/AssetsTabScreen")),
  "screens.asset.picker": screen(() => import("#/equipment/shared/pickers/AssetPickerScreen")),
  "screens.asset.create": screen(() => import("#/equipment/assets/form/AssetCreateScreen")),
  "screens.asset.edit": screen(() => import("#/equipment/assets/form/AssetEditScreen")),
  "screens.asset.details": screen(() => import("#/equipment/assets/details/AssetDetailsScreen")),
  "screens.asset.details.meters": screen(() => import("#/equipment/shared/linked/AssetMetersScreen")),
  "screens.asset.details.parts": screen(() => import("#/equipment/shared/linked/AssetPartsScreen")),
  "screens.asset.type.picker": screen(() => import("#/equipment/assets/types/AssetTypePickerScreen")),
  "screens.asset.details.children": screen(() => import("#/equipment/children/AssetChildrenScreen")),
  "screens.location.picker": screen(() => import("#/equipment/shared/pickers/LocationPickerScreen")),
  "screens.location.create": screen(() => import("#/equipment/locations/form/LocationCreateScreen")),
  "screens.location.edit": screen(() => import("#/equipment/locations/form/LocationEditScreen")),
  "screens.location.details": screen(() => import("#/equipment/locations/details/LocationDetailsScreen")),
  "screens.location.details.assets": screen(() => import("#/equipment/shared/linked/LocationAssetsScreen")),
  "screens.location.details.meters": screen(() => import("#/equipment/shared/linked/LocationMetersScreen")),
  "screens.location.details.parts": screen(() => import("#/equipment/shared/linked/LocationPartsScreen")),
  "screens.location.details.children": screen(() => import("#/equipment/children/LocationChildrenScreen")),
} satisfies Partial<Screens>;
