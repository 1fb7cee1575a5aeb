/*
 * Draws two curved arrows that chase each other clockwise around a small square in the centre.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function WorkstationIcon(props: IconProps) {
  return (
    <Icon natural={[20, 20]} {...props}>
      <Path d="M3.8 10A8.5 8.5 0 0 1 19.5 8M20 3.8V8.2h-4.4M20.2 14A8.5 8.5 0 0 1 4.5 16M4 20.2v-4.4h4.4M9.5 9.5h5v5h-5z" />
    </Icon>
  );
}
