/*
 * Draws a sheet with a folded corner and an exclamation mark, passing the warning colour as
 * naturalFill unless the caller overrides it.
 */
import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PendingIcon(props: IconProps) {
  return (
    <Icon natural={[12, 12]} naturalFill={Colors.warning} {...props}>
      <Path d="M6.5 3.5H14L18.5 8v11a1.5 1.5 0 0 1-1.5 1.5H6.5A1.5 1.5 0 0 1 5 19V5a1.5 1.5 0 0 1 1.5-1.5zM14 3.5V8h4.5M12 10.8v3.2M12 17v.01" />
    </Icon>
  );
}
