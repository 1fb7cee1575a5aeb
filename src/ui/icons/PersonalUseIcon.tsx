/*
 * Draws a person's head and shoulders inside a rounded square frame, with the shoulders ending
 * just above its base.
 */
import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PersonalUseIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M5.5 3.5h13a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2zM7 20c0-3 2-4.8 5-4.8s5 1.8 5 4.8" />
      <Circle cx={12} cy={10} r={2.7} />
    </Icon>
  );
}
