/*
 * Draws a check mark in a rounded hexagon. The outline colour is fixed to textEmphasis2, while the
 * heavier check has no stroke colour of its own.
 */
import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function ZelmorantIcon(props: IconProps) {
  return (
    <Icon naturalFill={Colors.accent} {...props}>
      <Path
        d="M8 4h8a1.5 1.5 0 0 1 1.3.7l3.9 6.5a1.5 1.5 0 0 1 0 1.6l-3.9 6.5A1.5 1.5 0 0 1 16 20H8a1.5 1.5 0 0 1-1.3-.7l-3.9-6.5a1.5 1.5 0 0 1 0-1.6l3.9-6.5A1.5 1.5 0 0 1 8 4z"
        stroke={Colors.textEmphasis2}
      />
      <Path d="m8.5 12.2 2.7 2.7 4.6-5" strokeWidth={2.5} />
    </Icon>
  );
}
