import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";
import { Tray } from "#/ui/illustrations/Tray";

export const WorkOrderInboxImage = (props: IllustrationProps) => (
  <Illustration box={[180, 120]} {...props}>
    <Tray x={90} y={60} width={96} lower={Colors.accent} upper={Colors.accentTint} />
  </Illustration>
);

export const WorkOrderPlaceholderImage = (props: IllustrationProps) => (
  <Illustration box={[81, 80]} {...props}>
    <Circle cx={40.5} cy={40} r={39} fill={Colors.ultraLightBlue} stroke={Colors.accentTint} />
    <Tray x={40.5} y={40} width={40} lower={Colors.lightBlue} upper={Colors.accentTint} />
  </Illustration>
);

export const WorkOrderPlaceholderImage2 = (props: IllustrationProps) => (
  <Illustration box={[25, 24]} {...props}>
    <Circle cx={12.5} cy={12} r={11.7} fill={Colors.ultraLightBlue} stroke="#C4E2FF" strokeWidth={0.5} />
    <Tray x={12.5} y={12} width={13} lower={Colors.accent} upper="#C4E2FF" />
  </Illustration>
);

export const WorkOrdersAllDoneImage = (props: IllustrationProps) => (
  <Illustration box={[180, 120]} {...props}>
    <Tray x={90} y={62} width={96} lower={Colors.accent} upper={Colors.accentTint} />
    <Circle cx={130} cy={26} r={18} fill={Colors.success} />
    <Path d="m122.5 26.5 5.5 5.5 10-11" stroke={Colors.white} strokeWidth={4} />
  </Illustration>
);
