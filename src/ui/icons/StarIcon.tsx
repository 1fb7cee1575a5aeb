/*
 * Draws three filled four-pointed sparkles in one path, 13, 6 and 5 units tall, passing yellow as
 * naturalFill by default.
 */
import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/**
 * The 24 by 22.6 grid has nearly the same proportions as the 17 by 16 natural pair.
 */
export function StarIcon(props: IconProps) {
  return (
    <Icon natural={[17, 16]} grid="0 .7 24 22.6" naturalFill={Colors.yellow} {...props}>
      <Path
        d="M9.5 7c0.91 4.03 2.47 5.59 6.5 6.5c-4.03 0.91 -5.59 2.47 -6.5 6.5c-0.91 -4.03 -2.47 -5.59 -6.5 -6.5c4.03 -0.91 5.59 -2.47 6.5 -6.5zM18 3c0.42 1.86 1.14 2.58 3 3c-1.86 0.42 -2.58 1.14 -3 3c-0.42 -1.86 -1.14 -2.58 -3 -3c1.86 -0.42 2.58 -1.14 3 -3zM18.5 16c0.35 1.55 0.95 2.15 2.5 2.5c-1.55 0.35 -2.15 0.95 -2.5 2.5c-0.35 -1.55 -0.95 -2.15 -2.5 -2.5c1.55 -0.35 2.15 -0.95 2.5 -2.5z"
        fill="currentColor"
      />
    </Icon>
  );
}
