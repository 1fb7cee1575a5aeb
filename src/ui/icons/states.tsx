import { Circle, G, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export const CancelIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.danger} {...props}>
    <Path d="m6 6 12 12M18 6 6 18" />
  </Icon>
);

export const CheckmarkCircleFilledIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Circle cx={12} cy={12} r={9.5} fill="currentColor" stroke="none" />
    <Path d="m8 12.3 2.8 2.8 5.2-5.6" stroke={Colors.white} />
  </Icon>
);

export const CheckmarkCircleIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} {...props}>
    <Circle cx={12} cy={12} r={8.5} />
    <Path d="m8.3 12.3 2.6 2.6 4.8-5.2" />
  </Icon>
);

export const CheckmarkIcon = (props: IconProps) => (
  <Icon natural={[14, 11]} grid="5 6.5 14 11" {...props}>
    <Path d="m6.5 12.5 3.5 3.5 7.5-8" />
  </Icon>
);

export const DoneCheckmarkIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.success} {...props}>
    <Path d="m4.5 12.5 5 5L19.5 7" />
  </Icon>
);

/** Black by default. */
export const ExclamationCircleIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill="black" {...props}>
    <Path
      fill="currentColor"
      stroke="none"
      fillRule="evenodd"
      d="M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zM12 6a1 1 0 0 0-1 1v6a1 1 0 0 0 2 0V7a1 1 0 0 0-1-1zM12 15.5a1.3 1.3 0 1 0 0 2.6 1.3 1.3 0 0 0 0-2.6z"
    />
  </Icon>
);

export const InProgressIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.accent} {...props}>
    <Path d="M20.5 12a8.5 8.5 0 1 1-2.6-6.1L20.5 8.5M20.5 3.8v4.7h-4.7" />
  </Icon>
);

export const OfflineIcon = (props: IconProps) => (
  <Icon natural={[20, 20]} {...props}>
    <Path d="M3 9.5c1.2-1.1 2.5-2 3.9-2.7M11 5.6c3.7-.3 7.4 1 10 3.9M6.3 13c.9-.9 2-1.5 3.2-1.9M14.5 11.1c1.2.4 2.3 1 3.2 1.9M9.5 16.3a4 4 0 0 1 5 0M12 19.8v.01M4 4l16 16" />
  </Icon>
);

export const OnHoldIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.warning} {...props}>
    <Circle cx={12} cy={12} r={8.5} />
    <Path d="M10 9v6M14 9v6" />
  </Icon>
);

export const OpenLockIconV2 = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.accent} {...props}>
    <Path d="M6 10.5h12a1.5 1.5 0 0 1 1.5 1.5v7a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 19v-7A1.5 1.5 0 0 1 6 10.5zM8 10.5V7.5a4 4 0 0 1 7.5-2M12 14.5v2" />
  </Icon>
);

export const PendingIcon = (props: IconProps) => (
  <Icon natural={[12, 12]} naturalFill={Colors.warning} {...props}>
    <Path d="M6.5 3.5H14L18.5 8v11a1.5 1.5 0 0 1-1.5 1.5H6.5A1.5 1.5 0 0 1 5 19V5a1.5 1.5 0 0 1 1.5-1.5zM14 3.5V8h4.5M12 10.8v3.2M12 17v.01" />
  </Icon>
);

export const PushPinIcon = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.accent} {...props}>
    <G transform="rotate(40 12 12)">
      <Path d="M8 3.5h8M9.5 3.5v6L6.5 13.5h11l-3-4v-6M12 13.5v7" />
    </G>
  </Icon>
);

export const QuestionIcon = (props: IconProps) => (
  <Icon natural={[28, 28]} naturalFill={Colors.accent} {...props}>
    <Circle cx={12} cy={12} r={9} />
    <Path d="M9.4 9.5a2.6 2.6 0 1 1 3.9 2.3c-.8.5-1.3.9-1.3 1.9M12 16.7v.01" />
  </Icon>
);

export const RedAlert = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.danger} {...props}>
    <Circle cx={12} cy={12} r={10} fill="currentColor" stroke="none" />
    <Path d="M12 7v6M12 16.8v.01" stroke={Colors.white} />
  </Icon>
);

export const StarIcon = (props: IconProps) => (
  <Icon natural={[17, 16]} grid="0 .7 24 22.6" naturalFill={Colors.yellow} {...props}>
    <Path
      d="M9.5 7c0.91 4.03 2.47 5.59 6.5 6.5c-4.03 0.91 -5.59 2.47 -6.5 6.5c-0.91 -4.03 -2.47 -5.59 -6.5 -6.5c4.03 -0.91 5.59 -2.47 6.5 -6.5zM18 3c0.42 1.86 1.14 2.58 3 3c-1.86 0.42 -2.58 1.14 -3 3c-0.42 -1.86 -1.14 -2.58 -3 -3c1.86 -0.42 2.58 -1.14 3 -3zM18.5 16c0.35 1.55 0.95 2.15 2.5 2.5c-1.55 0.35 -2.15 0.95 -2.5 2.5c-0.35 -1.55 -0.95 -2.15 -2.5 -2.5c1.55 -0.35 2.15 -0.95 2.5 -2.5z"
      fill="currentColor"
    />
  </Icon>
);

export const Warning = (props: IconProps) => (
  <Icon natural={[16, 16]} naturalFill={Colors.warning} {...props}>
    <Path d="M10.7 4.5a1.5 1.5 0 0 1 2.6 0l7.7 13.2a1.5 1.5 0 0 1-1.3 2.3H4.3A1.5 1.5 0 0 1 3 17.7zM12 9.5v4M12 16.7v.01" />
  </Icon>
);
