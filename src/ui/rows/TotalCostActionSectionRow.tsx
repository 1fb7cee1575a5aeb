import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";
import { Chevron } from "#/ui/rows/Chevron";
import { SectionRow } from "#/ui/rows/SectionRow";
import { TotalCostLine } from "#/ui/rows/TotalCostLine";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  rowLabel: string;
  rowContent?: ReactNode;
  subRowLabel?: string;
  /** In cents; 0 shows no total. */
  totalCost: number;
  onPress?: () => void;
}

/** A row with the total cost of what it leads to. */
export function TotalCostActionSectionRow({ rowLabel, rowContent, subRowLabel, totalCost, onPress }: Props) {
  return (
    <ActionSectionRow
      onPress={onPress}
      minHeight={56}
      inheritBackgroundColor
      rightStyle={styles.right}
      rightContent={
        <View style={styles.content}>
          <View style={styles.row}>
            <ThemedText size="Medium" weight="SemiBold" color="textDefault" lineHeightMultiple={1.5}>
              {rowLabel}
            </ThemedText>
            <View style={styles.value}>
              {typeof rowContent === "string" ? <SectionRow.Content content={rowContent} /> : rowContent}
              {onPress && <Chevron fill={Colors.iconEmphasis} style={styles.chevron} />}
            </View>
          </View>
          {totalCost !== 0 && (
            <View style={styles.total}>
              <TotalCostLine totalCost={totalCost} label={subRowLabel} />
            </View>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  right: { paddingVertical: 2 * baseUnit },
  content: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center" },
  value: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    paddingLeft: 2 * baseUnit,
  },
  chevron: { marginLeft: baseUnit },
  total: { marginTop: 2 * baseUnit },
});
