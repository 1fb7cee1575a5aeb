import { Circle, G, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

export const OfflineImage = (props: IllustrationProps) => (
  <Illustration box={[163, 164]} {...props}>
    <Circle cx={81.5} cy={82} r={81.25} fill={Colors.accentTint} />
    <G transform="translate(33.5 32) scale(4)" stroke={Colors.accent} strokeWidth={1.5}>
      <Path d="M3 9.500c1.2-1.1 2.5-2 3.9-2.700M11 5.600c3.7-.3 7.4 1 10 3.900M6.3 13c.9-.9 2-1.5 3.2-1.900M14.5 11.100c1.2.4 2.3 1 3.2 1.900M9.5 16.300a4 4 0 0 1 5 0M12 19.800v.01M4 4l16 16" />
    </G>
  </Illustration>
);
