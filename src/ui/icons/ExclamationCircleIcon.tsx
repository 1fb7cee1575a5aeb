import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/** Black by default. */
export function ExclamationCircleIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill="black" {...props}>
      <Path
        fill="currentColor"
        stroke="none"
        fillRule="evenodd"
        d="M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zM12 6a1 1 0 0 0-1 1v6a1 1 0 0 0 2 0V7a1 1 0 0 0-1-1zM12 15.5a1.3 1.3 0 1 0 0 2.6 1.3 1.3 0 0 0 0-2.6z"
      />
    </Icon>
  );
}
