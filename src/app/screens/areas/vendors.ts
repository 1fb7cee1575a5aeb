import { screen, type Screens } from "#/app/screens/kinds";

export const vendors = {
  "screens.vendors": screen(
    async () => (await import("#/people/vendors/list/VendorListScreen")).VendorListScreen,
  ),
  "screens.vendor.multipicker": screen(
    async () => (await import("#/people/vendors/list/VendorMultiPickerScreen")).VendorMultiPickerScreen,
  ),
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
