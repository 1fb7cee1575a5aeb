/*
 * Draws an exclamation mark in a triangle with rounded corners, passing the warning colour as
 * naturalFill unless the caller overrides it.
 */
import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function Warning(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill={Colors.warning} {...props}>
      <Path d="M10.7 4.5a1.5 1.5 0 0 1 2.6 0l7.7 13.2a1.5 1.5 0 0 1-1.3 2.3H4.3A1.5 1.5 0 0 1 3 17.7zM12 9.5v4M12 16.7v.01" />
    </Icon>
  );
}
