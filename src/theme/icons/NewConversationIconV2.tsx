/*
 * Draws a speech bubble with a plus in it, centred on 12, 10.7. The accent colour applies until
 * the caller passes a `fill`.
 */
import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function NewConversationIconV2(props: IconProps) {
  return (
    <Icon naturalFill={Colors.accent} {...props}>
      <Path d="M5.5 4.5h13A1.5 1.5 0 0 1 20 6v9.5a1.5 1.5 0 0 1-1.5 1.5H11l-4.5 3.5V17h-1A1.5 1.5 0 0 1 4 15.5V6a1.5 1.5 0 0 1 1.5-1.5zM12 7.7v6M9 10.7h6" />
    </Icon>
  );
}
