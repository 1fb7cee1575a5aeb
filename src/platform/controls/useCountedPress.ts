import { useId } from "react";
import { countsAsPress } from "#/platform/controls/countsAsPress";
import type { PressEvent } from "#/platform/controls/doubleTap";

/** What a control does when it is pressed, and leaves alone when the press wasn't meant for it. */
export function useCountedPress<Event extends PressEvent>(
  onPress: ((event: Event) => void) | null | undefined,
): ((event: Event) => void) | undefined {
  const control = useId();
  if (!onPress) return undefined;
  return (event) => {
    if (countsAsPress(event, control)) onPress(event);
  };
}
