import { useTexts } from "#/i18n/entityLabels";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import type { PickedPart } from "#/layouts/props/entities";
import { NotFoundSheet } from "#/parts/scanner/results/NotFoundSheet";
import { PartSkuSheet } from "#/parts/scanner/results/PartSkuSheet";

interface Props extends BarcodeSheetArguments {
  selectedParts: readonly PickedPart[];
  onConfirmPart: (part: PickedPart) => void;
  onCreatePart?: () => void;
  onDismiss: () => void;
}

/** What a scan from the part picker shows. */
export function PartFromListPicker({
  barcodeParent,
  selectedParts,
  onConfirmPart,
  onCreatePart,
  onDismiss,
  ...sheet
}: Props) {
  const { t, labels } = useTexts();
  const cancel = { text: t("actions.cancel"), onPress: onDismiss };
  return barcodeParent?.__typename === "PartSku" ? (
    <PartSkuSheet
      {...sheet}
      parts={barcodeParent.parts?.data ?? []}
      getActions={(part) => ({
        primary: {
          text: selectedParts.some(({ id }) => id === part.id)
            ? t("qrCode.removePart", labels)
            : t("qrCode.assignPart", labels),
          onPress: () => onConfirmPart(part),
        },
        secondary: cancel,
      })}
    />
  ) : (
    <NotFoundSheet
      kind="part"
      codeData={sheet.codeData}
      primary={{ text: t("qrCode.newPartFromCode", labels), onPress: onCreatePart }}
      secondary={cancel}
    />
  );
}
