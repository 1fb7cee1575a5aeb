import { useId } from "react";
import { countsAsPress } from "#/platform/controls/countsAsPress";
import type { PressEvent } from "#/platform/controls/doubleTap";
import { useDrawn } from "#/platform/runtime/useDrawn";

/**
 * What a control does when it is pressed, and leaves alone when the press wasn't meant for it. On and off are two controls:
 * a double tap ticks a box once, and leaves open what it has opened.
 */
export function useCountedPress<Event extends PressEvent>(
  onPress: ((event: Event) => void) | null | undefined,
  isOn?: boolean | "mixed",
): ((event: Event) => void) | undefined {
  const control = useId();
  return useDrawn(
    onPress &&
      ((event: Event) => {
        if (countsAsPress(event, `${control} ${isOn}`)) onPress(event);
      }),
  );
}
