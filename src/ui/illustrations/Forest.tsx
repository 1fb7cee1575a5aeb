import { G, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

interface Tree {
  x: number;
  scale: number;
  color: string;
}

/** Furthest first. */
const trees: Tree[] = [
  { x: 34, scale: 0.7, color: Colors.accentTint },
  { x: 146, scale: 0.75, color: Colors.accentTint },
  { x: 62, scale: 0.9, color: Colors.lightBlue },
  { x: 122, scale: 0.85, color: Colors.lightBlue },
  { x: 92, scale: 1.15, color: Colors.accent },
];

/** Shown where there are no direct messages yet. */
export const Forest = (props: IllustrationProps) => (
  <Illustration box={[180, 120]} {...props}>
    {trees.map(({ x, scale, color }) => (
      <G key={x} transform={`translate(${x} 106) scale(${scale})`}>
        <Path d="M0 0v-14" stroke={Colors.darkGray} strokeWidth={4} />
        <Path
          d="M0-84 16-56H9l14 22h-9l12 22h-52l12-22h-9l14-22h-7z"
          fill={color}
          stroke={color}
          strokeWidth={4}
        />
      </G>
    ))}
    <Path d="M14 107h152" stroke={Colors.lightBlue} strokeWidth={3} />
  </Illustration>
);
