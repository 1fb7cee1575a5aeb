import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { ChevronIcon } from "#/ui/icons/actions";

const rotations = { right: "0deg", down: "90deg", left: "180deg", up: "270deg" };

interface Props {
  direction?: keyof typeof rotations;
  /** Its `tintColor` is the colour of the icon. */
  style?: StyleProp<ViewStyle & Pick<ImageStyle, "tintColor">>;
}

export function Chevron({ direction = "right", style }: Props) {
  // In an array, so that the result is an object even without a style.
  const { tintColor = Colors.darkGray, ...viewStyle } = StyleSheet.flatten([style]);
  return (
    <ChevronIcon fill={tintColor} style={[viewStyle, { transform: [{ rotate: rotations[direction] }] }]} />
  );
}
