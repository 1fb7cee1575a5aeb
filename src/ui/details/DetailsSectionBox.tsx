import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";

export interface DetailsSectionBoxProps {
  showTopBorder?: boolean;
  /** true by default. */
  showBottomBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const DetailsSectionBox = ({
  showTopBorder = false,
  showBottomBorder = true,
  style,
  children,
}: DetailsSectionBoxProps) => (
  <View
    style={[styles.box, showTopBorder && styles.topBorder, showBottomBorder && styles.bottomBorder, style]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  topBorder: { borderTopWidth: borderWidth, borderTopColor: Colors.borderDefault },
  bottomBorder: { borderBottomWidth: borderWidth, borderBottomColor: Colors.borderDefault },
});
