import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

export const SuccessCheckmarkImage = (props: IllustrationProps) => (
  <Illustration box={[64, 64]} {...props}>
    <Circle cx={32} cy={32} r={32} fill={Colors.successTint} />
    <Path d="m20 33 8.5 8.500L45 24" stroke={Colors.success} strokeWidth={5} />
  </Illustration>
);
