import { getLabels } from "#/i18n/entityLabels";
import { i18n, ObjectCount } from "#/i18n/i18n";
import {
  makeButton,
  makeDoneButton,
  makeFormCreateButton,
  makeFormEditButton,
  makeScanButton,
} from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { cancelBackButton, searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";

/** The tabs of the part's details. */
export enum PART_DETAILS_TAB_SELECTED {
  DETAILS = 0,
  HISTORY = 1,
}

export const getPartList = () =>
  makeLayout("screens.parts", { title: getLabels().partsInventory, topBar: searchBarDefaults });

export const getPartDetails = (partId: number) =>
  makeLayout("screens.part.details", {
    props: { partId },
    idSuffix: partId,
    title: i18n.t("titles.details"),
    topBar: { noBorder: true },
  });

export const getCreatePart = (props: ScreenProps["screens.part.create"] = {}) =>
  makeLayout("screens.part.create", {
    props,
    title: i18n.t("parts-form::titles.create", getLabels()),
    topBar: { backButton: cancelBackButton(), rightButtons: [makeFormCreateButton("SubmitPartForm")] },
  });

export const getEditPart = (partId: number) =>
  makeLayout("screens.part.edit", {
    props: { partId },
    idSuffix: partId,
    topBar: { rightButtons: [makeFormEditButton("SubmitPartForm")] },
  });

/** A single pick is submitted by the tap itself. */
export const getPartListPicker = (props: ScreenProps["screens.part.picker"]) =>
  makeLayout("screens.part.picker", {
    props,
    title: getLabels().parts,
    topBar: {
      ...searchBarDefaults,
      backButton: { title: props.backButton },
      rightButtons: [
        ...(props.singleOnly ? [] : [makeButton("PartPickSubmit", { text: i18n.t("actions.next") })]),
        ...(props.canScanBarcode ? [makeScanButton("ScanPartBarcode")] : []),
      ],
    },
    hidesTabs: true,
  });

export const getPartTypePicker = (props: ScreenProps["screens.part.type.picker"]) =>
  makeLayout("screens.part.type.picker", {
    props,
    title: i18n.t("parts-types::partType", { ...getLabels(), count: ObjectCount.MULTIPLE }),
    topBar: { ...searchBarDefaults, rightButtons: [makeDoneButton("PartTypePickerSubmit")] },
    hidesTabs: true,
  });

export const getWorkOrderPartFormMetadata = (props: ScreenProps["screens.workorder.part.metadata"]) =>
  makeLayout("screens.workorder.part.metadata", {
    props,
    title: getLabels().parts,
    topBar: { rightButtons: [makeDoneButton("PartMetadataSubmit")] },
    hidesTabs: true,
  });
