import type { ViewStyle } from "react-native";

interface BrowserStyle extends ViewStyle {
  touchAction: "none";
  userSelect: "none";
}

const style: BrowserStyle = { touchAction: "none", userSelect: "none" };

/** Otherwise the browser scrolls, zooms or selects text in the middle of the gesture. */
export const followsTouches: ViewStyle = style;
