import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ownChanges } from "#/data/graphql/ownChanges";
import { useIsCovered } from "#/platform/navigation/hooks";

/** In milliseconds: in a busy organization something changes all the time. */
const LEAST_INTERVAL = 2000;

/**
 * Counts anew after a change: at once where the screen is in view, else when it next appears. The person's own changes
 * are heard here; the function that it gives tells of others.
 */
export function useRecount(componentId: string, count: () => void): () => void {
  const [isStale, setStale] = useState(false);
  const isCovered = useIsCovered(componentId);
  const lastCount = useRef(-Infinity);
  const recount = useEffectEvent(() => {
    lastCount.current = performance.now();
    setStale(false);
    count();
  });

  useEffect(() => ownChanges.add(() => setStale(true)), []);
  useEffect(() => {
    if (!isStale || isCovered) return undefined;
    const timer = setTimeout(recount, lastCount.current + LEAST_INTERVAL - performance.now());
    return () => clearTimeout(timer);
  }, [isStale, isCovered]);
  return () => setStale(true);
}
