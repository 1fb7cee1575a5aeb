import { drawNow } from "#/platform/runtime/drawNow";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

/**
 * For what ends an entry. A busy phone delivers it in one task with the letters and taps before it, and React Native would
 * draw only afterwards: a reading would be saved without its last digits, and of two ticks one would be lost. So they are
 * drawn first, as in browsers, and the handler is the one that knows of them, if there still is one.
 */
export function useDrawn<Event>(
  handler: ((event: Event) => void) | null | undefined,
): ((event: Event) => void) | undefined {
  const handleLatest = useMemoizedCallback((event: Event) => handler?.(event));
  if (!handler) return undefined;
  return (event) => {
    drawNow();
    handleLatest(event);
  };
}
