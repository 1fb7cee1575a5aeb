import { liveScreen, screen, titleComponent, type Screens } from "#/app/screens/kinds";

export const settings = {
  "screens.settings": liveScreen(
    async () => (await import("#/settings/more/SettingsContainer")).SettingsContainer,
  ),
  "screens.profile.settings": screen(),
  "screens.organization.edit": screen(),
  "screens.organization.settings": screen(),
  "screens.organization.settings.general": screen(),
  "screens.organization.settings.advanced": screen(),
  "screens.tags": screen(),
  "screens.tag.multipicker": screen(
    async () => (await import("#/settings/categories/TagMultiPickerScreen")).TagMultiPickerScreen,
  ),
  "screens.tag.create": screen(),
  "screens.tag.edit": screen(),
  "screens.tag.details": screen(),
  "topbar.settings": titleComponent(
    async () => (await import("#/settings/more/SettingsTopBar")).SettingsTopBar,
  ),
} satisfies Partial<Screens>;
