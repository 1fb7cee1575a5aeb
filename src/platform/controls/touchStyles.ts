import type { ViewStyle } from "react-native";

/** For views that follow fingers themselves. */
export const followsTouches: ViewStyle = {};
