import { useEffect, useRef } from "react";
import { ownChanges } from "#/data/graphql/ownChanges";
import { useIsCovered } from "#/platform/navigation/hooks";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

/** In milliseconds. In a busy organization something changes all the time. */
const LEAST_INTERVAL = 2000;

/**
 * For data that the answer to a change doesn't update, such as counts. Each change that the person makes refreshes it: at
 * once if the screen is visible, otherwise when it next appears. When somebody else has changed something, call the
 * function that this hook gives.
 */
export function useRefreshAfterChanges(componentId: string, refresh: () => void): () => void {
  const isCovered = useIsCovered(componentId);
  const isStale = useRef(false);
  const lastRefresh = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const run = useMemoizedCallback(() => {
    lastRefresh.current = performance.now();
    isStale.current = false;
    refresh();
  });
  const onChange = useMemoizedCallback(() => {
    isStale.current = true;
    clearTimeout(timer.current);
    const wait = lastRefresh.current + LEAST_INTERVAL - performance.now();
    if (!isCovered) timer.current = setTimeout(run, Math.max(0, wait));
  });

  useEffect(() => ownChanges.add(onChange), [onChange]);
  useEffect(() => {
    if (!isCovered && isStale.current) onChange();
    return () => clearTimeout(timer.current);
  }, [isCovered, onChange]);
  return onChange;
}
