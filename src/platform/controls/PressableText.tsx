import { Text, type TextProps } from "react-native";
import { useCountedPress } from "#/platform/controls/useCountedPress";

export type PressableTextProps = Pick<
  TextProps,
  "role" | "style" | "onPress" | "onLongPress" | "numberOfLines" | "children"
>;

/** A part of a text that can be pressed. It takes double taps as `Pressable` does. */
export const PressableText = ({ onPress, ...props }: PressableTextProps) => (
  // oxlint-disable-next-line react/forbid-component-props
  <Text {...props} onPress={useCountedPress(onPress)} />
);
