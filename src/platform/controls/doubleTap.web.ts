import type { PressEvent } from "./doubleTap.ts";

export type { PressEvent };

/** Whether the finger or the mouse has just clicked this place before: browsers count that by themselves. */
export const isSecondTap = ({ nativeEvent }: PressEvent): boolean =>
  "detail" in nativeEvent && Number(nativeEvent.detail) > 1;
