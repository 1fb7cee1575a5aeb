import { liveScreen, screen, titleComponent, type Screens } from "#/app/screens/kinds";

export const settings = {
  "screens.settings": liveScreen(
    async () => (await import("#/settings/more/SettingsContainer")).SettingsContainer,
  ),
  "screens.profile.settings": screen(
    async () => (await import("#/settings/account/ProfileSettingsContainer")).ProfileSettingsContainer,
  ),
  "screens.organization.edit": screen(
    async () => (await import("#/settings/organization/OrganizationEditScreen")).OrganizationEditScreen,
  ),
  "screens.organization.settings": screen(
    async () =>
      (await import("#/settings/organization/OrganizationSettingsContainer")).OrganizationSettingsContainer,
  ),
  "screens.organization.settings.general": screen(
    async () =>
      (await import("#/settings/preferences/OrganizationPreferencesScreen")).OrganizationPreferencesScreen,
  ),
  "screens.organization.settings.advanced": screen(
    async () =>
      (await import("#/settings/preferences/OrganizationPreferencesScreen")).OrganizationPreferencesScreen,
  ),
  "screens.tags": screen(async () => (await import("#/settings/categories/TagListScreen")).TagListScreen),
  "screens.tag.multipicker": screen(
    async () => (await import("#/settings/categories/TagMultiPickerScreen")).TagMultiPickerScreen,
  ),
  "screens.tag.create": screen(
    async () => (await import("#/settings/categories/form/TagCreateScreen")).TagCreateScreen,
  ),
  "screens.tag.edit": screen(
    async () => (await import("#/settings/categories/form/TagEditScreen")).TagEditScreen,
  ),
  "screens.tag.details": screen(
    async () => (await import("#/settings/categories/details/TagDetailsScreen")).TagDetailsScreen,
  ),
  "topbar.settings": titleComponent(
    async () => (await import("#/settings/more/SettingsTopBar")).SettingsTopBar,
  ),
} satisfies Partial<Screens>;
