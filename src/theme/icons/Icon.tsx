import type { ComponentType, ReactNode } from "react";
import type { ColorValue } from "react-native";
import Svg, { type SvgProps } from "react-native-svg";

export interface IconProps extends Omit<SvgProps, "viewBox" | "children" | "fill" | "color"> {
  /** Width and height at once. */
  size?: number;
  /** The colour of the whole icon. */
  fill?: ColorValue;
}

export type IconComponent = ComponentType<IconProps>;

interface FrameProps extends IconProps {
  /** Width and height where the caller gives none. */
  natural?: readonly [width: number, height: number];
  /** The part of the 24 grid that is shown, in the proportions of `natural`. */
  grid?: string;
  /** The colour where the caller gives none. */
  naturalFill?: ColorValue;
  children: ReactNode;
}

/**
 * What all icons share: the grid of 24, lines 2 wide with round ends, one colour. Shapes inside are lines unless they
 * say `fill="currentColor"`.
 */
export function Icon({
  natural: [width, height] = [24, 24],
  grid = "0 0 24 24",
  size,
  fill,
  naturalFill,
  children,
  ...props
}: FrameProps) {
  return (
    <Svg
      width={size ?? width}
      height={size ?? height}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
      {...props}
      viewBox={grid}
      color={fill || naturalFill || "transparent"}
      fill="none"
      stroke="currentColor"
    >
      {children}
    </Svg>
  );
}
