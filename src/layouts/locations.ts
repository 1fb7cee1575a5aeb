/*
 * Builds the screens for locations: forms, details, the lists that belong to one location, and a
 * picker. Those lists take just the location's id, which becomes both a prop and a part of the
 * component's id. They share the search bar defaults and keep the bottom tabs, while the picker
 * hides them. Words for locations, assets, meters and parts come from getLabels() at each call.
 */
import { getLabels } from "#/i18n/entityLabels";
import { i18n, ObjectCount } from "#/i18n/i18n";
import { makeDoneButton, makeFormCreateButton, makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { cancelBackButton, searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentLayout } from "#/platform/navigation/types";

/**
 * The submit id differs from that of the edit form, whereas the two forms for categories share
 * one. Whatever handles the press has to know both.
 */
export const getCreateLocation = (props: ScreenProps["screens.location.create"] = {}) =>
  makeLayout("screens.location.create", {
    props,
    title: i18n.t("locations-form::newLocation", getLabels()),
    topBar: {
      backButton: cancelBackButton(),
      rightButtons: [makeFormCreateButton("SubmitLocationCreateForm")],
    },
  });

/**
 * The button starts disabled by the default of makeFormEditButton, so submitting needs the button
 * to be enabled later.
 */
export const getEditLocation = (locationId: number) =>
  makeLayout("screens.location.edit", {
    props: { locationId },
    idSuffix: locationId,
    topBar: { rightButtons: [makeFormEditButton("SubmitLocationEditForm")] },
  });

/**
 * The title is the general word for details, not the location's name, which isn't known from the
 * id alone.
 */
export const getLocationDetails = (locationId: number) =>
  makeLayout("screens.location.details", {
    props: { locationId },
    idSuffix: locationId,
    title: i18n.t("titles.details"),
    topBar: { noBorder: true },
  });

export const getLocationDetailsAssets = (locationId: number) =>
  makeLayout("screens.location.details.assets", {
    props: { locationId },
    idSuffix: locationId,
    title: getLabels().assets,
    topBar: searchBarDefaults,
  });

export const getLocationDetailsMeters = (locationId: number) =>
  makeLayout("screens.location.details.meters", {
    props: { locationId },
    idSuffix: locationId,
    title: getLabels().meters,
    topBar: searchBarDefaults,
  });

export const getLocationDetailsParts = (locationId: number) =>
  makeLayout("screens.location.details.parts", {
    props: { locationId },
    idSuffix: locationId,
    title: getLabels().parts,
    topBar: searchBarDefaults,
  });

export const getLocationDetailsChildren = (locationId: number): ComponentLayout => {
  // The text needs both the singular and the plural. With the labels "Area" and "Areas" it gets
  // them as entity and entities, and the count picks the plural form.
  const { location, locations } = getLabels();
  return makeLayout("screens.location.details.children", {
    props: { locationId },
    idSuffix: locationId,
    title: i18n.t("sub-entities::subEntity", {
      entity: location,
      entities: locations,
      count: ObjectCount.MULTIPLE,
    }),
    topBar: searchBarDefaults,
  });
};

/** A single pick is submitted by the tap itself. */
export const getLocationListPicker = (props: ScreenProps["screens.location.picker"]) =>
  makeLayout("screens.location.picker", {
    props,
    title: props.title || getLabels().locations,
    topBar: {
      ...searchBarDefaults,
      backButton: { title: props.backButton },
      rightButtons: props.singleOnly ? [] : [makeDoneButton("SubmitLocationPick")],
    },
    hidesTabs: true,
  });
