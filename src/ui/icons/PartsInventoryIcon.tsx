/*
 * Draws an eight-toothed gear around a hub circle. Both are centred on 12,12, so moving one
 * without the other leaves the hub off centre.
 */
import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PartsInventoryIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M10.3 5.3L10.5 2.8L13.5 2.8L13.7 5.3L15.6 6.1L17.4 4.4L19.6 6.6L17.9 8.4L18.7 10.3L21.2 10.5L21.2 13.5L18.7 13.7L17.9 15.6L19.6 17.4L17.4 19.6L15.6 17.9L13.7 18.7L13.5 21.2L10.5 21.2L10.3 18.7L8.4 17.9L6.6 19.6L4.4 17.4L6.1 15.6L5.3 13.7L2.8 13.5L2.8 10.5L5.3 10.3L6.1 8.4L4.4 6.6L6.6 4.4L8.4 6.1z" />
      <Circle cx={12} cy={12} r={2.8} />
    </Icon>
  );
}
