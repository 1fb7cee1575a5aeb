import { screen, type Screens } from "#/app/screens/kinds";

export const vendors = {
  "screens.vendors": screen(),
  "screens.vendor.multipicker": screen(),
  "screens.vendor.create": screen(),
  "screens.vendor.edit": screen(),
  "screens.vendor.details": screen(),
  "screens.vendor.details.parts": screen(),
  "screens.vendor.details.assets": screen(),
  "screens.vendor.details.locations": screen(),
  "screens.contact.create": screen(),
  "screens.contact.edit": screen(),
  "screens.contact.details": screen(),
} satisfies Partial<Screens>;
