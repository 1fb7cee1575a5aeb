import { useId } from "react";
import { countsAsPress } from "#/platform/controls/countsAsPress";
import type { PressEvent } from "#/platform/controls/doubleTap";
import { useDrawn } from "#/platform/runtime/useDrawn";

/** What a control does when it is pressed, and leaves alone when the press wasn't meant for it. */
export function useCountedPress<Event extends PressEvent>(
  onPress: ((event: Event) => void) | null | undefined,
): ((event: Event) => void) | undefined {
  const control = useId();
  const press = useDrawn(onPress);
  if (!press) return undefined;
  return (event) => {
    if (countsAsPress(event, control)) press(event);
  };
}
