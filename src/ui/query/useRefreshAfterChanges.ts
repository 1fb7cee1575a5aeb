import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ownChanges } from "#/data/graphql/ownChanges";
import { useIsCovered } from "#/platform/navigation/hooks";

/** In milliseconds. In a busy organization something changes all the time. */
const LEAST_INTERVAL = 2000;

/**
 * For data that the answer to a change doesn't update, such as counts. Each change that the person makes refreshes it: at
 * once if the screen is visible, otherwise when it next appears. When somebody else has changed something, call the
 * function that this hook gives.
 */
export function useRefreshAfterChanges(componentId: string, refresh: () => void): () => void {
  const [isStale, setStale] = useState(false);
  const isCovered = useIsCovered(componentId);
  const lastRefresh = useRef(0);
  const run = useEffectEvent(() => {
    lastRefresh.current = performance.now();
    setStale(false);
    refresh();
  });

  useEffect(() => ownChanges.add(() => setStale(true)), []);
  useEffect(() => {
    if (!isStale || isCovered) return undefined;
    const wait = lastRefresh.current + LEAST_INTERVAL - performance.now();
    const timer = setTimeout(run, Math.max(0, wait));
    return () => clearTimeout(timer);
  }, [isStale, isCovered]);
  return () => setStale(true);
}
