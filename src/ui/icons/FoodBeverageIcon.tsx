import { G, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function FoodBeverageIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <G transform="rotate(-40 12 12)">
        <Path d="M12 21.5V11M9 2.5v4.5a3 3 0 0 0 6 0V2.5M12 2.5v8" />
      </G>
      <G transform="rotate(40 12 12)">
        <Path d="M12 21.5v-19c2.3 1.5 3.3 4.2 3.3 7.5 0 1.2-.2 2.3-.6 3.5H12" />
      </G>
    </Icon>
  );
}
