import type { ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";

export const cardStyle = {
  borderWidth: 1,
  borderColor: Colors.borderSubtle,
  borderRadius: 6,
  overflow: "hidden",
  backgroundColor: Colors.backgroundDefault,
} as const satisfies ViewStyle;
