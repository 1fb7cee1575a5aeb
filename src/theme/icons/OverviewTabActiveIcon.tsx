/*
 * Draws a solid house whose door is part of the outline itself, a notch from x 9 to 15, so it
 * stays unpainted.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function OverviewTabActiveIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path
        fill="currentColor"
        d="M4 10.5 12 4l8 6.5v8a1.5 1.5 0 0 1-1.5 1.5H15v-5.5H9V20H5.5A1.5 1.5 0 0 1 4 18.5z"
      />
    </Icon>
  );
}
