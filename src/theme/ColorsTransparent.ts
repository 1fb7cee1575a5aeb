import { type ColorName, Colors } from "#/theme/Colors";

/** The colour with an opacity from 0 to 1: `ColorsTransparent.black(0.5)`. */
type Transparent = (opacity: number) => string;

const withOpacity =
  (color: string): Transparent =>
  (opacity) =>
    color +
    Math.trunc(opacity * 255)
      .toString(16)
      .padStart(2, "0");

export const ColorsTransparent = Object.fromEntries(
  Object.entries(Colors).map(([name, color]) => [name, withOpacity(color)]),
) as Record<ColorName, Transparent>;
