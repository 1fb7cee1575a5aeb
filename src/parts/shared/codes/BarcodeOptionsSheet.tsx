import { StyleSheet, View } from "react-native";
import { QR_CODE_MAX_LENGTH } from "#/config/constants";
import { useTranslation } from "#/i18n/i18n";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { useWorkingCopy } from "#/ui/sheets/useWorkingCopy";

interface Props {
  barcode: string;
  /** The service makes a code when the form is saved. */
  generateNewBarcode: boolean;
  showBarcodeOptions: boolean;
  onHideBarcodeOptions: () => void;
  onFormUpdate: (changes: { barcode?: string; generateNewBarcode?: boolean }) => void;
  /** Called once the sheet has closed. */
  onScanBarcode: () => void;
}

/**
 * The ways to get a code: type it, let the service make one, or scan it. What is typed goes into the form at once, and only
 * "Cancel" takes it back.
 */
export function BarcodeOptionsSheet({
  barcode,
  generateNewBarcode,
  showBarcodeOptions,
  onHideBarcodeOptions,
  onFormUpdate,
  onScanBarcode,
}: Props) {
  const { t } = useTranslation();
  const code = { barcode, generateNewBarcode };
  /** What stood there before the person changed it: until then, the sheet shows what a colleague makes of it. */
  const [former, setFormer] = useWorkingCopy<typeof code | null>(showBarcodeOptions, null);
  function change(changes: Partial<typeof code>) {
    setFormer(former ?? code);
    onFormUpdate(changes);
  }
  return (
    <BottomSheet
      show={showBarcodeOptions}
      enableDynamicHeight
      closeButton={null}
      onClose={onHideBarcodeOptions}
    >
      {({ onCloseSheet }) => (
        <View style={styles.column}>
          <BottomSheet.Header
            title={t("componentLabels.qrCode")}
            onCancel={() => {
              if (former) onFormUpdate(former);
              void onCloseSheet();
            }}
            onDone={() => void onCloseSheet()}
          />
          {generateNewBarcode ? (
            <FloatingLabelTextInput
              key="generated"
              aria-label={t("componentLabels.qrCode")}
              value={t("qrCode.qrWillBeGenerated")}
              editable={false}
              style={styles.generated}
            />
          ) : (
            <FloatingLabelTextInput
              key="typed"
              autoFocus
              autoCapitalize="none"
              autoCorrect={false}
              placeholder={t("qrCode.inputCode")}
              value={barcode}
              maxLength={QR_CODE_MAX_LENGTH}
              // A hardware scanner types where the cursor is: the new label's code would be added to the old one.
              selectTextOnFocus={!former}
              onChangeText={(text) => change({ barcode: text, generateNewBarcode: false })}
            />
          )}
          <Button
            btnStyle="lightOnDarkTheme"
            isFlex={false}
            text={generateNewBarcode ? t("qrCode.inputManually") : t("qrCode.generateCode")}
            onPress={() => {
              change({ barcode, generateNewBarcode: !generateNewBarcode });
              if (!generateNewBarcode) void onCloseSheet();
            }}
          />
          <Button
            isFlex={false}
            text={t("qrCode.scanCode")}
            onPress={() => {
              hideKeyboard();
              void onCloseSheet().then(onScanBarcode);
            }}
          />
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  column: { gap: 1.5 * baseUnit, paddingBottom: 2 * baseUnit },
  generated: { color: Colors.textSupporting },
});
