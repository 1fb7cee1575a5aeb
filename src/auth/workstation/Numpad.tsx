import { StyleSheet, View } from "react-native";
import { Path } from "react-native-svg";
import { useTranslation } from "#/i18n/i18n";
import { isTallDevice } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Icon, type IconProps } from "#/theme/icons/Icon";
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

const DeleteDigitIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M9 5.500h10.500A1.500 1.500 0 0 1 21 7v10a1.500 1.500 0 0 1-1.500 1.500H9L3 12zM11.500 9.500l5 5M16.500 9.500l-5 5" />
  </Icon>
);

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
