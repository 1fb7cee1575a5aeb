import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { type ColorName, Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { CentsCurrencyText } from "#/ui/text/CentsCurrencyText";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** In cents. */
  totalCost: number;
  label?: string;
  /** Of the background. */
  color?: ColorName;
}

export function TotalCostLine({ totalCost, label, color = "backgroundShade" }: Props) {
  const { t } = useTranslation();
  const text = { color: "black", size: "Medium", weight: "SemiBold", lineHeightMultiple: 1.5 } as const;
  return (
    <View style={[styles.line, { backgroundColor: Colors[color] }]}>
      <ThemedText {...text} numberOfLines={1} style={styles.label}>
        {label ?? t("work-orders-details::costsTracking.totalCost")}
      </ThemedText>
      <ThemedText {...text}>
        <CentsCurrencyText amount={totalCost} applyCustomStyle />
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    width: "100%",
    padding: 2 * baseUnit,
    borderRadius,
  },
  label: { flex: 1 },
});
