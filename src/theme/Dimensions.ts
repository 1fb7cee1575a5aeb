import { StyleSheet } from "react-native";

export const Dimensions = {
  /** Every margin, padding and fixed size is a multiple or a half of it. */
  baseUnit: 8,
  borderRadius: 4,
  /** The thinnest line that the screen can draw. */
  borderWidth: StyleSheet.hairlineWidth,
} as const;
