import type { ColorValue, StyleProp, ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { ChevronIcon } from "#/ui/icons/actions";

const rotations = { right: "0deg", down: "90deg", left: "180deg", up: "270deg" };

interface Props {
  direction?: keyof typeof rotations;
  fill?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

export const Chevron = ({ direction = "right", fill = Colors.darkGray, style }: Props) => (
  <ChevronIcon fill={fill} style={[style, { transform: [{ rotate: rotations[direction] }] }]} />
);
