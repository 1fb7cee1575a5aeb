import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getBarcodeScanner } from "#/layouts/viewers";
import { BarcodeOptionsSheet, type CodeValues } from "#/parts/codes/BarcodeOptionsSheet";
import { DuplicateCodeWarning } from "#/parts/codes/DuplicateCodeWarning";
import type { CodeOwner } from "#/parts/shared/codes/useFindExistingBarcodeParent";
import { QRCode } from "#/parts/shared/codes/QRCode";
import { isScreenCovered, navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";

interface Props extends CodeValues {
  componentId: string;
  /** What carries the code already. The form can be saved all the same. */
  existingBarcodeParent?: CodeOwner;
  onChange: (changes: { barcode?: string; generateNewBarcode?: boolean }) => void;
}

/** The code of an asset or a part in its form, with all ways to get one. */
export function CodeField({
  componentId,
  barcode,
  generateNewBarcode,
  existingBarcodeParent,
  onChange,
}: Props) {
  const { t } = useTranslation();
  const [showBarcodeOptions, setShowBarcodeOptions] = useState(false);
  const shownCode = generateNewBarcode ? "Zelmorant" : barcode;

  function scan() {
    // Two taps wait for the same closing of the sheet.
    if (isScreenCovered(componentId)) return;
    const scanner = getBarcodeScanner({
      onBarcodeRead({ codeData, dismissScanner }) {
        onChange({ barcode: codeData, generateNewBarcode: false });
        void dismissScanner();
      },
    });
    void navigation.showModal(scanner);
  }

  return (
    <View style={styles.field}>
      <ResettableSectionRow
        label={t("componentLabels.qrCode")}
        content={generateNewBarcode ? t("barCodeWillBeGenerated") : barcode || t("actions.assign")}
        hasValue={!!shownCode}
        showTopBorder
        showBottomBorder={false}
        onPress={() => setShowBarcodeOptions(true)}
        onReset={() => onChange({ barcode: "", generateNewBarcode: false })}
      />
      {existingBarcodeParent && !generateNewBarcode && (
        <DuplicateCodeWarning componentId={componentId} owner={existingBarcodeParent} />
      )}
      {!!shownCode && (
        <View style={styles.symbol}>
          <QRCode value={shownCode} size={128} isPending={!!generateNewBarcode} />
        </View>
      )}
      <BarcodeOptionsSheet
        barcode={barcode}
        generateNewBarcode={generateNewBarcode}
        showBarcodeOptions={showBarcodeOptions}
        onHideBarcodeOptions={() => setShowBarcodeOptions(false)}
        onFormUpdate={onChange}
        onScanBarcode={scan}
      />
    </View>
  );
}

const { baseUnit } = Dimensions;

const styles = StyleSheet.create({
  field: { backgroundColor: Colors.backgroundDefault },
  symbol: { alignItems: "center", paddingTop: baseUnit, paddingBottom: 3 * baseUnit },
});
