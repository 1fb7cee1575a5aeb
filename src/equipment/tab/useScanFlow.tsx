import { useState } from "react";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { PickedAsset } from "#/data/pickedEntities";
import { useEditAssetMutation } from "#/equipment/shared/changes/useEditAssetMutation";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { getAssetListPicker, getCreateAssetWithBarcode } from "#/layouts/assets";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import { getBarcodeSearch } from "#/layouts/viewers";
import { BarcodeParentSheet } from "#/parts/shared/codes/BarcodeParentSheet";
import { TopLevelAssetNotFound } from "#/parts/shared/codes/TopLevelAssetNotFound";
import { showAlert } from "#/platform/controls/showAlert";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";

/** Finds what a code belongs to. One that belongs to nothing can be given to a new asset or to an existing one. */
export function useScanFlow(componentId: string) {
  const { t, i18n } = useTranslation();
  const { assets } = useOrganizationPermissions();
  const editAsset = useEditAssetMutation();
  const [banner, setBanner] = useState<BannerRecord>();

  async function attach(assetId: number, barcode: string) {
    const run = await runSingleMutation(
      "AssetsTabContainer",
      "editAsset",
      editAsset({ variables: { input: { assetId, asset: { barcode } } } }),
    );
    if (run.success) setBanner(BannerContainer.makeSuccess(t("qrCode.successToast")));
    else showMutationFailure(run);
  }

  const confirmAttach = ({ id, name }: PickedAsset, barcode: string) =>
    showAlert(t("titles.confirm"), t("assets::barcodePrompt", { asset: quoteString2(i18n, name) }), [
      { text: t("actions.cancel"), style: "cancel" },
      { text: t("attachments::actions.attach"), onPress: () => void attach(id, barcode) },
    ]);

  const getPicker = (barcode: string) =>
    getAssetListPicker({
      backToComponentId: componentId,
      singleOnly: true,
      pickedValues: [],
      disableScanBarcode: true,
      onPick: ([asset], closed) => void closed.then(() => asset && confirmAttach(asset, barcode)),
    });

  function renderSheet(sheet: BarcodeSheetArguments) {
    const { codeData, barcodeParent, dismissScanner } = sheet;
    if (barcodeParent) return <BarcodeParentSheet {...sheet} componentId={componentId} />;
    const open = (layout: ComponentLayout) =>
      void dismissScanner().then(() => navigation.push(componentId, layout));
    return (
      <TopLevelAssetNotFound
        codeData={codeData}
        onCreate={assets?.create ? () => open(getCreateAssetWithBarcode(codeData)) : undefined}
        onAttach={assets?.edit ? () => open(getPicker(codeData)) : undefined}
      />
    );
  }

  return { banner, scan: () => void navigation.showModal(getBarcodeSearch({ renderSheet })) };
}
