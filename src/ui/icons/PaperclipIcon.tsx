/*
 * Draws a paperclip as one unbroken stroke that bends back on itself three times.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PaperclipIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M17 7v9a5 5 0 0 1-10 0V6.25a3.25 3.25 0 0 1 6.5 0V16a1.5 1.5 0 0 1-3 0V7.5" />
    </Icon>
  );
}
