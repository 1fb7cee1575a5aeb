import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/** The product's mark. White by default, for coloured backgrounds. */
export function Logo(props: IconProps) {
  return (
    <Icon natural={[50, 44]} grid="1 1.44 22 19.36" naturalFill={Colors.white} {...props}>
      <Path fill="currentColor" d="M6.97 2.440h10.060L22 11.120l-4.97 8.680H6.970L2 11.120z" />
      <Path d="m7.40 11.35 3.25 3.20 5.95-6.40" stroke={Colors.accent} strokeWidth={2.7} />
    </Icon>
  );
}
