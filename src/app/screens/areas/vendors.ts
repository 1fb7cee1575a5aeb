import { screen, type Screens } from "#/app/screens/kinds";

export const vendors = {
  "screens.vendors": screen(
    async () => (await import("#/people/vendors/list/VendorListScreen")).VendorListScreen,
  ),
  "screens.vendor.multipicker": screen(
    async () => (await import("#/people/vendors/list/VendorMultiPickerScreen")).VendorMultiPickerScreen,
  ),
  "screens.vendor.create": screen(
    async () => (await import("#/people/vendors/form/VendorCreateScreen")).VendorCreateScreen,
  ),
  "screens.vendor.edit": screen(
    async () => (await import("#/people/vendors/form/VendorEditScreen")).VendorEditScreen,
  ),
  "screens.vendor.details": screen(
    async () => (await import("#/people/vendors/details/VendorDetailsScreen")).VendorDetailsScreen,
  ),
  "screens.vendor.details.parts": screen(
    async () => (await import("#/people/vendors/linked/VendorPartsScreen")).VendorPartsScreen,
  ),
  "screens.vendor.details.assets": screen(
    async () => (await import("#/people/vendors/linked/VendorAssetsScreen")).VendorAssetsScreen,
  ),
  "screens.vendor.details.locations": screen(
    async () => (await import("#/people/vendors/linked/VendorLocationsScreen")).VendorLocationsScreen,
  ),
  "screens.contact.create": screen(
    async () =>
      (await import("#/people/vendors/contacts/form/VendorContactCreateScreen")).VendorContactCreateScreen,
  ),
  "screens.contact.edit": screen(
    async () =>
      (await import("#/people/vendors/contacts/form/VendorContactEditScreen")).VendorContactEditScreen,
  ),
  "screens.contact.details": screen(
    async () => (await import("#/people/vendors/contacts/ContactDetailsContainer")).ContactDetailsContainer,
  ),
} satisfies Partial<Screens>;
