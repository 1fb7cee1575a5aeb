/*
 * Ties the settings, organization and tag screens to functions that import their code, under three
 * kinds. The root of the settings tab is a `liveScreen`, because its badge must stay up to date
 * while another tab is open, and `topbar.settings` is drawn in the bar as a `titleComponent`.
 */
import { liveScreen, screen, titleComponent, type Screens } from "#/app/screens/kinds";

/**
 * The general and the advanced settings are two names for one module,
 * `OrganizationPreferencesScreen`: a change to that component shows under both.
 */
export const settings = {
  "screens.settings": liveScreen(() => import("#/settings/more/SettingsContainer")),
  "screens.profile.settings": screen(() => import("#/settings/account/ProfileSettingsContainer")),
  "screens.organization.edit": screen(() => import("#/settings/organization/OrganizationEditScreen")),
  "screens.organization.settings": screen(
    () => import("#/settings/organization/OrganizationSettingsContainer"),
  ),
  "screens.organization.settings.general": screen(
    () => import("#/settings/preferences/OrganizationPreferencesScreen"),
  ),
  "screens.organization.settings.advanced": screen(
    () => import("#/settings/preferences/OrganizationPreferencesScreen"),
  ),
  "screens.tags": screen(() => import("#/settings/categories/TagListScreen")),
  "screens.tag.multipicker": screen(() => import("#/settings/categories/TagMultiPickerScreen")),
  "screens.tag.create": screen(() => import("#/settings/categories/form/TagCreateScreen")),
  "screens.tag.edit": screen(() => import("#/settings/categories/form/TagEditScreen")),
  "screens.tag.details": screen(() => import("#/settings/categories/details/TagDetailsScreen")),
  "topbar.settings": titleComponent(() => import("#/settings/more/SettingsTopBar")),
} satisfies Partial<Screens>;
