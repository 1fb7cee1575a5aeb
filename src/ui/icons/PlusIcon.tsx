/*
 * Draws a plus from two 15-unit strokes that cross at 12,12.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PlusIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M12 4.5v15M4.5 12h15" />
    </Icon>
  );
}
