import { Circle } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";
import { Tray } from "#/ui/illustrations/Tray";

export const WorkOrderPlaceholderImage2 = (props: IllustrationProps) => (
  <Illustration box={[25, 24]} {...props}>
    <Circle cx={12.5} cy={12} r={11.7} fill={Colors.ultraLightBlue} stroke="#C4E2FF" strokeWidth={0.5} />
    <Tray x={12.5} y={12} width={13} lower={Colors.accent} upper="#C4E2FF" />
  </Illustration>
);
