import { getLabels } from "#/i18n/entityLabels";
import { i18n, ObjectCount } from "#/i18n/i18n";
import { makeDoneButton, makeFormCreateButton, makeFormEditButton } from "#/layouts/buttons";
import { makeLayout } from "#/layouts/makeLayout";
import { cancelBackButton, searchBarDefaults } from "#/layouts/options";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentLayout } from "#/platform/navigation/types";

export const getCreateAsset = (props: ScreenProps["screens.asset.create"] = {}) =>
  makeLayout("screens.asset.create", {
    props,
    title: i18n.t("assets::newAsset", getLabels()),
    topBar: { backButton: cancelBackButton(), rightButtons: [makeFormCreateButton("SubmitAssetForm")] },
  });

export const getCreateAssetWithBarcode = (barcode: string): ComponentLayout =>
  getCreateAsset({ defaultData: { barcode } });

export const getEditAsset = (assetId: number) =>
  makeLayout("screens.asset.edit", {
    props: { assetId },
    idSuffix: assetId,
    topBar: { rightButtons: [makeFormEditButton("SubmitAssetForm")] },
  });

export const getAssetDetails = (assetId: number) =>
  makeLayout("screens.asset.details", {
    props: { assetId },
    idSuffix: assetId,
    title: i18n.t("titles.details"),
    topBar: { noBorder: true },
  });

export const getAssetDetailsMeters = (assetId: number) =>
  makeLayout("screens.asset.details.meters", {
    props: { assetId },
    idSuffix: assetId,
    title: getLabels().meters,
    topBar: searchBarDefaults,
  });

export const getAssetDetailsParts = (assetId: number) =>
  makeLayout("screens.asset.details.parts", {
    props: { assetId },
    idSuffix: assetId,
    title: getLabels().parts,
    topBar: searchBarDefaults,
  });

export const getAssetDetailsChildren = (assetId: number): ComponentLayout => {
  const { asset, assets } = getLabels();
  return makeLayout("screens.asset.details.children", {
    props: { assetId },
    idSuffix: assetId,
    title: i18n.t("sub-entities::subEntity", {
      entity: asset,
      entities: assets,
      count: ObjectCount.MULTIPLE,
    }),
    topBar: searchBarDefaults,
  });
};

export const getAssetListPicker = (props: ScreenProps["screens.asset.picker"]) =>
  makeLayout("screens.asset.picker", {
    props,
    title: props.title || getLabels().assets,
    topBar: {
      ...searchBarDefaults,
      backButton: { title: props.backButton },
      rightButtons: props.singleOnly ? [] : [makeDoneButton("SubmitAssetPick")],
    },
    hidesTabs: true,
  });

export const getAssetTypePicker = (props: ScreenProps["screens.asset.type.picker"]) =>
  makeLayout("screens.asset.type.picker", {
    props,
    title: i18n.t("assets::details.assetTypes", getLabels()),
    topBar: { ...searchBarDefaults, rightButtons: [makeDoneButton("AssetTypePickerSubmit")] },
    hidesTabs: true,
  });
