import type { ReactNode } from "react";
import Svg, { type SvgProps } from "react-native-svg";

export type IllustrationProps = Omit<SvgProps, "viewBox" | "children"> & {
  /** Its height; the width follows. */
  size?: number;
};

interface Props extends IllustrationProps {
  box: readonly [width: number, height: number];
  children: ReactNode;
}

/** A picture with its own colours. By default it is as large as its box. */
export const Illustration = ({ box: [width, height], size = height, children, ...props }: Props) => (
  <Svg
    width={(width * size) / height}
    height={size}
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden
    {...props}
    fill="none"
    viewBox={`0 0 ${width} ${height}`}
  >
    {children}
  </Svg>
);
