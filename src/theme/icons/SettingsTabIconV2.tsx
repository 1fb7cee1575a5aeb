/*
 * Draws three full-width lines, 5.5 apart and centred on y 12.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function SettingsTabIconV2(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M4 6.5h16M4 12h16M4 17.5h16" />
    </Icon>
  );
}
