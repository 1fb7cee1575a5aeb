import { useEffect, useEffectEvent } from "react";
import { useIsCovered } from "#/platform/navigation/hooks";

/** Runs each time the screen comes into view; also the first time, whose event may come before the screen's code has. */
export function useOnAppear(componentId: string, action: () => void, isReady = true): void {
  const isInView = !useIsCovered(componentId) && isReady;
  const run = useEffectEvent(action);
  useEffect(() => {
    if (isInView) run();
  }, [isInView]);
}
