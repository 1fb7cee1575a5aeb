import { G, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

export const ThumbsUpImage = (props: IllustrationProps) => (
  <Illustration box={[180, 120]} {...props}>
    <G transform="translate(42 10) scale(4)" stroke={Colors.accent} strokeWidth={1}>
      <Path d="M4 11.500h3.500v9.500H4a1 1 0 0 1-1-1v-7.500a1 1 0 0 1 1-1z" fill="#C4E2FF" />
      <Path d="M7.5 11.5 11 4.200a1 1 0 0 1 .9-.6A2.2 2.2 0 0 1 14 5.900v4.100h5.300a1.9 1.9 0 0 1 1.9 2.200l-1.2 7.200a1.9 1.9 0 0 1-1.9 1.600H7.500z" />
    </G>
  </Illustration>
);
