/*
 * Draws a left-pointing arrow whose tail curves round and returns beneath it.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function UndoIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M8.5 5 4.5 9l4 4M5 9h9.5a5 5 0 0 1 0 10H9" />
    </Icon>
  );
}
