/*
 * Draws a push pin upright, then tilts it 40 degrees clockwise about 12,12, so its coordinates are
 * easier to edit unrotated.
 */
import { G, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PushPinIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill={Colors.accent} {...props}>
      <G transform="rotate(40 12 12)">
        <Path d="M8 3.5h8M9.5 3.5v6L6.5 13.5h11l-3-4v-6M12 13.5v7" />
      </G>
    </Icon>
  );
}
