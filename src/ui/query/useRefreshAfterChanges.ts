import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ownChanges } from "#/data/graphql/ownChanges";
import { useIsCovered } from "#/platform/navigation/hooks";

/** In milliseconds: in a busy organization something changes all the time. */
const LEAST_INTERVAL = 2000;

/**
 * For what no answer to a change updates, such as counts: refreshes it at once where the screen is in view, else when it
 * next appears. The person's own changes are heard here; the function that it gives tells of others.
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
