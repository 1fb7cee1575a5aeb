/*
 * Draws an arrow dropping into an inbox tray. The tray is a separate path because it alone is
 * filled with currentColor.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function RequestIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M5.8 8 3.5 13.5M18.2 8l2.3 5.5" />
      <Path
        d="M3.5 13.5h4.7l1.5 2.5h4.6l1.5-2.5h4.7V18a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 18z"
        fill="currentColor"
      />
      <Path d="M12 3v7.5M9 8l3 3 3-3" />
    </Icon>
  );
}
