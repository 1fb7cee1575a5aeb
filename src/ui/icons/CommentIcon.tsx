import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CommentIcon(props: IconProps) {
  return (
    <Icon naturalFill={Colors.accent} {...props}>
      <Path d="M12 4a8 8 0 1 1-3.6 15.1L4 20l.9-4.4A8 8 0 0 1 12 4z" />
    </Icon>
  );
}
