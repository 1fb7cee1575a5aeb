/*
 * Draws one person in full and a second behind, suggested only by open arcs for the head and
 * shoulder.
 */
import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function TeamsIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Circle cx={9} cy={8.5} r={3.5} />
      <Path d="M2.5 19.5c0-3.5 2.8-5.5 6.5-5.5s6.5 2 6.5 5.5M15.5 5.2a3.5 3.5 0 0 1 0 6.6M18.3 14.5c2 .8 3.2 2.5 3.2 5" />
    </Icon>
  );
}
