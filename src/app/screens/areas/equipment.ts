import { screen, type Screens } from "#/app/screens/kinds";

export const equipment = {
  "screens.assets": screen(),
  "screens.asset.picker": screen(
    async () => (await import("#/equipment/pickers/AssetPickerScreen")).AssetPickerScreen,
  ),
  "screens.asset.create": screen(),
  "screens.asset.edit": screen(),
  "screens.asset.details": screen(),
  "screens.asset.details.meters": screen(),
  "screens.asset.details.parts": screen(),
  "screens.asset.type.picker": screen(
    async () => (await import("#/equipment/assets/types/AssetTypePickerScreen")).AssetTypePickerScreen,
  ),
  "screens.asset.details.children": screen(),
  "screens.location.picker": screen(
    async () => (await import("#/equipment/pickers/LocationPickerScreen")).LocationPickerScreen,
  ),
  "screens.location.create": screen(),
  "screens.location.edit": screen(),
  "screens.location.details": screen(),
  "screens.location.details.assets": screen(),
  "screens.location.details.meters": screen(),
  "screens.location.details.parts": screen(),
  "screens.location.details.children": screen(),
} satisfies Partial<Screens>;
