import { useTexts } from "#/i18n/entityLabels";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import type { PickedAsset } from "#/layouts/props/entities";
import { AssetSheet } from "#/parts/scanner/results/AssetSheet";
import { NotFoundSheet } from "#/parts/scanner/results/NotFoundSheet";

interface Props extends BarcodeSheetArguments {
  onConfirmAsset: (asset: PickedAsset) => void;
  onCreateAsset?: () => void;
  onDismiss: () => void;
}

/** What a scan from the asset picker shows. */
export function AssetFromListPicker({
  barcodeParent,
  codeData,
  onConfirmAsset,
  onCreateAsset,
  onDismiss,
}: Props) {
  const { t, labels } = useTexts();
  const cancel = { text: t("actions.cancel"), onPress: onDismiss };
  return barcodeParent?.__typename === "Asset" ? (
    <AssetSheet
      asset={barcodeParent}
      primary={{ text: t("qrCode.assignAsset", labels), onPress: () => onConfirmAsset(barcodeParent) }}
      secondary={cancel}
    />
  ) : (
    <NotFoundSheet
      kind="asset"
      codeData={codeData}
      primary={{ text: t("qrCode.newAssetFromCode", labels), onPress: onCreateAsset }}
      secondary={cancel}
    />
  );
}
