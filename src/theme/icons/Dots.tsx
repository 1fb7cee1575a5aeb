/*
 * Draws three dots in a column, transparent until a `fill` is passed.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function Dots(props: IconProps) {
  // Each segment is only 0.01 long, so what shows is the round cap Icon sets: a dot as wide as the
  // stroke, here 4.
  return (
    <Icon {...props}>
      <Path strokeWidth={4} d="M12 5v.01M12 12v.01M12 19v.01" />
    </Icon>
  );
}
