/*
 * Builds the layouts of the vendor screens and of the contacts that belong to a vendor. Each
 * function fills in one makeLayout call, and titles are worked out during that call from the
 * current labels and language. Screens about one existing vendor take its id both as a property
 * and as the id suffix.
 */
import { getGenderContextForEntityLabel, getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { makeDoneButton, makeFormCreateButton, makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";

/**
 * Takes no properties and no suffix, since there is one list for all vendors.
 */
export const getVendorList = () =>
  makeLayout("screens.vendors", { title: getLabels().vendors, topBar: searchBarDefaults });

export const getVendorDetails = (vendorId: number) =>
  makeLayout("screens.vendor.details", {
    props: { vendorId },
    idSuffix: vendorId,
    title: i18n.t("titles.details"),
    topBar: { noBorder: true },
  });

export const getVendorDetailsParts = (vendorId: number) =>
  makeLayout("screens.vendor.details.parts", {
    props: { vendorId },
    idSuffix: vendorId,
    title: getLabels().parts,
    topBar: searchBarDefaults,
  });

export const getVendorDetailsLocations = (vendorId: number) =>
  makeLayout("screens.vendor.details.locations", {
    props: { vendorId },
    idSuffix: vendorId,
    title: getLabels().locations,
    topBar: searchBarDefaults,
  });

export const getVendorDetailsAssets = (vendorId: number) =>
  makeLayout("screens.vendor.details.assets", {
    props: { vendorId },
    idSuffix: vendorId,
    title: getLabels().assets,
    topBar: searchBarDefaults,
  });

/**
 * The context passes on the gender of the vendor label, so that a translation can pick the wording
 * that agrees with it. The properties default to an empty object, so the form can be opened
 * without any.
 */
export const getCreateVendor = (props: ScreenProps["screens.vendor.create"] = {}) =>
  makeLayout("screens.vendor.create", {
    props,
    title: i18n.t("actions.createEntity", {
      entity: getLabels().vendor,
      context: getGenderContextForEntityLabel(i18n, "vendor"),
    }),
    topBar: { rightButtons: [makeFormCreateButton("SubmitVendorForm")] },
  });

/**
 * Unlike the create form, this one passes no title to makeLayout.
 */
export const getEditVendor = (vendorId: number) =>
  makeLayout("screens.vendor.edit", {
    props: { vendorId },
    idSuffix: vendorId,
    topBar: { rightButtons: [makeFormEditButton("SubmitVendorForm")] },
  });

/**
 * The props are required because backButton is read from them: it reaches the screen as a property
 * and also becomes the title of the back button. The search bar defaults are spread first, so the
 * back button and the done button replace any defaults under the same keys.
 */
export const getVendorListMultiPicker = (props: ScreenProps["screens.vendor.multipicker"]) =>
  makeLayout("screens.vendor.multipicker", {
    props,
    title: i18n.t("actions.addEntity", { entity: getLabels().vendors }),
    topBar: {
      ...searchBarDefaults,
      backButton: { title: props.backButton },
      rightButtons: [makeDoneButton("SubmitVendorPick")],
    },
    hidesTabs: true,
  });

export const getVendorContactDetails = (props: ScreenProps["screens.contact.details"]) =>
  makeLayout("screens.contact.details", { props, title: i18n.t("vendors-contacts::contactDetails") });

/**
 * The suffix is the vendor's id, as the contact to be created has none here.
 */
export const getVendorContactsCreate = (props: ScreenProps["screens.contact.create"]) =>
  makeLayout("screens.contact.create", {
    props,
    idSuffix: props.vendorId,
    title: i18n.t("vendors-contacts::createVendorContactTitle", getLabels()),
    topBar: { rightButtons: [makeFormCreateButton("SubmitContactForm")] },
  });

/**
 * Shares SubmitContactForm with the create screen, but sets neither a title nor an id suffix.
 */
export const getVendorContactsEdit = (props: ScreenProps["screens.contact.edit"]) =>
  makeLayout("screens.contact.edit", {
    props,
    topBar: { rightButtons: [makeFormEditButton("SubmitContactForm", true)] },
  });
