import type { PressEvent } from "./doubleTap.ts";

export type { PressEvent };

/**
 * Whether the finger or the mouse has just clicked this place before: browsers count that by themselves. A key that
 * presses a control comes without a `nativeEvent`.
 */
export const isSecondTap = ({ nativeEvent }: PressEvent): boolean =>
  nativeEvent instanceof UIEvent && nativeEvent.detail > 1;
