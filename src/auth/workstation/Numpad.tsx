import { StyleSheet, View } from "react-native";
import { DeleteDigitIcon } from "#/auth/workstation/pictures/DeleteDigitIcon";
import { useTranslation } from "#/i18n/i18n";
import { isTallDevice } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  onKeyPress: (digit: string) => void;
  onDeleteLast: () => void;
}

const rows = ["123", "456", "789", "0"];

/** Made for gloved fingers: each key also reacts to touches beside it. */
export function Numpad({ onKeyPress, onDeleteLast }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.keys}>
      {rows.map((digits) => (
        <View key={digits} style={styles.row}>
          {Array.from(digits, (digit) => (
            <Touchable
              key={digit}
              hitSlop={baseUnit}
              onPress={() => onKeyPress(digit)}
              style={[styles.key, styles.digit]}
            >
              <ThemedText
                color="textInverted"
                size={isTallDevice ? "Huge" : "Medium"}
                weight="SemiBold"
                maxFontSizeMultiplier={1.5}
              >
                {digit}
              </ThemedText>
            </Touchable>
          ))}
          {digits === "0" && (
            <Touchable
              aria-label={t("common::actions.delete")}
              hitSlop={baseUnit}
              onPress={onDeleteLast}
              style={styles.key}
            >
              <DeleteDigitIcon size={isTallDevice ? 32 : 26} fill={Colors.accent} />
            </Touchable>
          )}
        </View>
      ))}
    </View>
  );
}

const keySize = (isTallDevice ? 8 : 6.5) * baseUnit;

const styles = StyleSheet.create({
  keys: { alignItems: "flex-end" },
  row: { flexDirection: "row" },
  key: {
    width: keySize,
    height: keySize,
    margin: 2 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
  },
  digit: { borderRadius: keySize / 2, backgroundColor: Colors.accent },
});
