import { type ReactNode, use } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { RowLineContext } from "#/ui/rows/Rows";

export interface RowContainerProps {
  /** By default, unless the row is the last. */
  showBottomBorder?: boolean;
  showTopBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function RowContainer({
  showBottomBorder,
  showTopBorder = false,
  style,
  children,
}: RowContainerProps) {
  const hasLine = use(RowLineContext) ?? true;
  return (
    <View
      style={[
        styles.row,
        (showBottomBorder ?? hasLine) && styles.bottomBorder,
        showTopBorder && styles.topBorder,
        style,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
  topBorder: { borderTopWidth: borderWidth, borderTopColor: Colors.borderDefault },
});
