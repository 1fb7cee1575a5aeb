import { screen, titleComponent, type Screens } from "#/app/screens/kinds";

export const settings = {
  "screens.settings": screen(),
  "screens.profile.settings": screen(),
  "screens.organization.edit": screen(),
  "screens.organization.settings": screen(),
  "screens.organization.settings.general": screen(),
  "screens.organization.settings.advanced": screen(),
  "screens.tags": screen(),
  "screens.tag.multipicker": screen(),
  "screens.tag.create": screen(),
  "screens.tag.edit": screen(),
  "screens.tag.details": screen(),
  "topbar.settings": titleComponent(),
} satisfies Partial<Screens>;
