import { useEffect, useEffectEvent } from "react";
import type { KeysAndWheel } from "./useKeysAndWheel.ts";

/** Listens to the whole window while the component is shown. */
export function useKeysAndWheel({ onKey, onWheel }: KeysAndWheel): void {
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (!event.ctrlKey && !event.metaKey && !event.altKey) onKey(event.key);
  });
  const turn = useEffectEvent((event: WheelEvent) => {
    // The browser would enlarge the whole page when the touchpad is pinched.
    event.preventDefault();
    onWheel({ x: event.clientX, y: event.clientY, distance: -event.deltaY });
  });
  useEffect(() => {
    const listening = new AbortController();
    const { signal } = listening;
    addEventListener("keydown", (event) => press(event), { signal });
    addEventListener("wheel", (event) => turn(event), { signal, passive: false });
    return () => listening.abort();
  }, []);
}
