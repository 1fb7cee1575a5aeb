import { Text, type TextProps } from "react-native";

export type PressableTextProps = Pick<
  TextProps,
  "role" | "style" | "onPress" | "onLongPress" | "numberOfLines" | "children"
>;

/** A part of a text that can be pressed. */
export const PressableText = (props: PressableTextProps) => <Text {...props} />;
