import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { showNumber } from "#/i18n/numbers";
import { getStockChange, stepQuantity } from "#/parts/restock/restockQuantity";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { Touchable } from "#/ui/controls/Touchable";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  value: string;
  onChange: (value: string) => void;
}

export function QuantityStepperInput({ value, onChange }: Props) {
  const { t } = useTranslation();
  const change = getStockChange(value);
  const renderButton = (step: 1 | -1, sign: string, color: "success" | "error") => (
    <Touchable
      aria-label={`${t("parts::quantity")} ${step > 0 ? "+1" : "−1"}`}
      style={[styles.button, { borderColor: Colors[color] }]}
      onPress={() => onChange(stepQuantity(value, step))}
    >
      <ThemedText color={color} size="Huge" allowFontScaling={false}>
        {sign}
      </ThemedText>
    </Touchable>
  );
  return (
    <View style={styles.row}>
      {renderButton(-1, "−", "error")}
      <View style={styles.field}>
        <NumberField
          read={getStockChange}
          aria-label={t("parts::quantity")}
          placeholder="0"
          keyboardType={ZLKeyboardTypes.AllIntegers}
          returnKeyType="done"
          allowFontScaling={false}
          androidBlurOnKeyboardDismiss
          value={value}
          style={styles.input}
          onChangeText={onChange}
          onBlur={() => change !== undefined && onChange(showNumber(change))}
        />
      </View>
      {renderButton(1, "+", "success")}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 3 * baseUnit,
    marginBottom: 2 * baseUnit,
  },
  button: {
    width: 50,
    height: 50,
    borderRadius: 25,
    borderWidth: 2,
    alignItems: "center",
    justifyContent: "center",
  },
  field: { width: 120 },
  input: { textAlign: "center", fontSize: Fonts.sizeVeryBig },
});
