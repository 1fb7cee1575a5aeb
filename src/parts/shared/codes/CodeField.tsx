import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import { useTranslation } from "#/i18n/i18n";
import { withoutUnseen } from "#/i18n/strings";
import { getBarcodeScanner } from "#/layouts/viewers";
import { BarcodeOptionsSheet } from "#/parts/shared/codes/BarcodeOptionsSheet";
import { DuplicateCodeWarning } from "#/parts/shared/codes/DuplicateCodeWarning";
import { useFindExistingBarcodeParent } from "#/parts/shared/codes/useFindExistingBarcodeParent";
import { QRCode } from "#/parts/shared/codes/QRCode";
import { isScreenCovered, navigation } from "#/platform/navigation/navigation";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { FormFields } from "#/ui/entities/getFormFields";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";

interface Props {
  fields: FormFields<{ barcode: string; generateNewBarcode: boolean }>;
  kind: "Asset" | "PartSku";
}

/** The code of an asset or a part in its form, with all ways to get one. */
export function CodeField({ fields: { componentId, values, defaultForm, change }, kind }: Props) {
  const { barcode, generateNewBarcode } = values;
  const { t } = useTranslation();
  const { barcodeModuleEnabled } = useOrganizationFlags();
  // Only a warning: with a code that something else carries, the form can be saved all the same.
  const existingBarcodeParent = useFindExistingBarcodeParent(
    barcode === defaultForm.barcode ? "" : barcode,
    kind,
  );
  /** The code with which the sheet was opened, while it is. */
  const [openedWith, setOpenedWith] = useState<string>();
  // A code that is yet to be made is drawn in gray, and needs some text.
  const shownCode = generateNewBarcode ? APP_NAME : barcode;

  function hideOptions() {
    setOpenedWith(undefined);
    // A copied code often brings a blank, with which no scan would find it. One that was scanned may end in a blank.
    if (barcode !== openedWith) change({ barcode: withoutUnseen(barcode).trim() });
  }

  function scan() {
    // A double tap calls this twice, once the sheet has closed. The first call has opened the scanner.
    if (isScreenCovered(componentId)) return;
    const scanner = getBarcodeScanner({
      onBarcodeRead({ codeData, dismissScanner }) {
        change({ barcode: codeData, generateNewBarcode: false });
        void dismissScanner();
      },
    });
    void navigation.showModal(scanner);
  }

  if (!barcodeModuleEnabled) return null;
  return (
    <View style={styles.field}>
      <ResettableSectionRow
        label={t("componentLabels.qrCode")}
        content={generateNewBarcode ? t("barCodeWillBeGenerated") : barcode || t("actions.assign")}
        hasValue={!!shownCode}
        onPress={() => setOpenedWith(barcode)}
        onReset={() => change({ barcode: "", generateNewBarcode: false })}
      />
      {existingBarcodeParent && (
        <DuplicateCodeWarning componentId={componentId} owner={existingBarcodeParent} />
      )}
      {!!shownCode && (
        <View style={styles.symbol}>
          <QRCode value={shownCode} size={128} isPending={generateNewBarcode} />
        </View>
      )}
      <BarcodeOptionsSheet
        barcode={barcode}
        generateNewBarcode={generateNewBarcode}
        showBarcodeOptions={openedWith !== undefined}
        onHideBarcodeOptions={hideOptions}
        onFormUpdate={change}
        onScanBarcode={scan}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { backgroundColor: Colors.backgroundDefault },
  symbol: { alignItems: "center", paddingTop: baseUnit, paddingBottom: 3 * baseUnit },
});
