import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { baseUnit } from "#/theme/Dimensions";

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const PaddedContainer = ({ style, children }: Props) => (
  <View style={[styles.padding, style]}>{children}</View>
);

const styles = StyleSheet.create({ padding: { paddingHorizontal: 2 * baseUnit } });
