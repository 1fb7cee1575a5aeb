import { Path } from "react-native-svg";
import { FramedPicture } from "#/auth/workstation/pictures/FramedPicture";
import { Colors } from "#/theme/Colors";
import type { IllustrationProps } from "#/ui/illustrations/Illustration";

export const EmailPicture = (props: IllustrationProps) => (
  <FramedPicture frame={{ x: 34, y: 50, width: 92, height: 62, rx: 8 }} {...props}>
    <Path d="m38 56 42 32 42-32" stroke={Colors.accent} strokeWidth={5} />
  </FramedPicture>
);

/** A phone that receives a message. */
export const PhonePicture = (props: IllustrationProps) => (
  <FramedPicture frame={{ x: 48, y: 30, width: 56, height: 100, rx: 10 }} {...props}>
    <Path d="M72 118h8" stroke={Colors.accent} strokeWidth={5} />
    <Path
      d="M76 50h44a6 6 0 0 1 6 6v22a6 6 0 0 1-6 6H92l-12 10V84h-4a6 6 0 0 1-6-6V56a6 6 0 0 1 6-6z"
      fill={Colors.accent}
    />
    <Path d="M84 67h.01M98 67h.01M112 67h.01" stroke={Colors.white} strokeWidth={6} />
  </FramedPicture>
);
