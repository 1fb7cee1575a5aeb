import type { PropsWithChildren } from "react";
import { Circle, Rect, type RectProps } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

interface Props extends IllustrationProps {
  frame: Pick<RectProps, "x" | "y" | "width" | "height" | "rx">;
}

/** A white frame on a disc, and in it what the caller draws. */
export const FramedPicture = ({ frame, children, ...props }: PropsWithChildren<Props>) => (
  <Illustration box={[160, 160]} {...props}>
    <Circle cx={80} cy={80} r={80} fill={Colors.accentTint} />
    <Rect {...frame} fill={Colors.white} stroke={Colors.accent} strokeWidth={5} />
    {children}
  </Illustration>
);
