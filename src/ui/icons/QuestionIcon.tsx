/*
 * Draws a question mark inside an outlined circle, with the accent colour as the naturalFill that
 * a caller may replace.
 */
import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function QuestionIcon(props: IconProps) {
  return (
    <Icon natural={[28, 28]} naturalFill={Colors.accent} {...props}>
      <Circle cx={12} cy={12} r={9} />
      <Path d="M9.4 9.5a2.6 2.6 0 1 1 3.9 2.3c-.8.5-1.3.9-1.3 1.9M12 16.7v.01" />
    </Icon>
  );
}
