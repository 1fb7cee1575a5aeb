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

export const SuccessCheckmarkImage = (props: IllustrationProps) => (
  <Illustration box={[64, 64]} {...props}>
    <Circle cx={32} cy={32} r={32} fill={Colors.successTint} />
    <Path d="m20 33 8.5 8.500L45 24" stroke={Colors.success} strokeWidth={5} />
  </Illustration>
);

export const ThumbsUpImage = (props: IllustrationProps) => (
  <Illustration box={[180, 120]} {...props}>
    <G transform="translate(42 10) scale(4)" stroke={Colors.accent} strokeWidth={1}>
      <Path d="M4 11.500h3.500v9.500H4a1 1 0 0 1-1-1v-7.500a1 1 0 0 1 1-1z" fill="#C4E2FF" />
      <Path d="M7.5 11.5 11 4.200a1 1 0 0 1 .9-.6A2.2 2.2 0 0 1 14 5.900v4.100h5.300a1.9 1.9 0 0 1 1.9 2.200l-1.2 7.200a1.9 1.9 0 0 1-1.9 1.600H7.500z" />
    </G>
  </Illustration>
);
