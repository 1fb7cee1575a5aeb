import { useEffect, useEffectEvent } from "react";
import { useIsCovered } from "#/platform/navigation/hooks";

/**
 * Runs each time the screen comes into view, unless it is only passed on the way to another one. The first time too: its
 * event may come before this code is loaded.
 */
export function useOnAppear(componentId: string, action: () => void, isReady = true): void {
  const isInView = !useIsCovered(componentId) && isReady;
  const run = useEffectEvent(action);
  useEffect(() => {
    if (!isInView) return undefined;
    const timer = setTimeout(run);
    return () => clearTimeout(timer);
  }, [isInView]);
}
