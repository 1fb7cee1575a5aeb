/*
 * Ties the screens for vendors and their contacts to functions that import their code. The
 * `screens.contact` entries concern contacts of a vendor, as their modules lie under
 * `#/people/vendors/contacts`.
 */
import { screen, type Screens } from "#/app/screens/kinds";

/**
 * `screens.vendors` is the one name here that `loadOfflineScreens` preloads. In a browser the
 * details, forms and linked lists need a connection the first time they are opened.
 */
export const vendors = {
  "screens.vendors": screen(() => import("#/people/vendors/list/VendorListScreen")),
  "screens.vendor.multipicker": screen(() => import("#/people/vendors/list/VendorMultiPickerScreen")),
  "screens.vendor.create": screen(() => import("#/people/vendors/form/VendorCreateScreen")),
  "screens.vendor.edit": screen(() => import("#/people/vendors/form/VendorEditScreen")),
  "screens.vendor.details": screen(() => import("#/people/vendors/details/VendorDetailsScreen")),
  "screens.vendor.details.parts": screen(() => import("#/people/vendors/linked/VendorPartsScreen")),
  "screens.vendor.details.assets": screen(() => import("#/people/vendors/linked/VendorAssetsScreen")),
  "screens.vendor.details.locations": screen(() => import("#/people/vendors/linked/VendorLocationsScreen")),
  "screens.contact.create": screen(() => import("#/people/vendors/contacts/form/VendorContactCreateScreen")),
  "screens.contact.edit": screen(() => import("#/people/vendors/contacts/form/VendorContactEditScreen")),
  "screens.contact.details": screen(() => import("#/people/vendors/contacts/ContactDetailsContainer")),
} satisfies Partial<Screens>;
