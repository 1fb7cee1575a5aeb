import { Circle } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";
import { Tray } from "#/ui/illustrations/Tray";

export const WorkOrderPlaceholderImage = (props: IllustrationProps) => (
  <Illustration box={[81, 80]} {...props}>
    <Circle cx={40.5} cy={40} r={39} fill={Colors.ultraLightBlue} stroke={Colors.accentTint} />
    <Tray x={40.5} y={40} width={40} lower={Colors.lightBlue} upper={Colors.accentTint} />
  </Illustration>
);
