import { useEffect, useEffectEvent, useRef } from "react";
import { onMissedChanges } from "#/data/graphql/late/missedChanges";
import { getAppState, isActive } from "#/platform/device/appState";
import { onNavigationEvent } from "#/platform/navigation/events";

interface Options {
  componentId: string;
  loading: boolean;
  alwaysRefetchOnAppear: boolean;
  refetch: () => Promise<unknown>;
}

/**
 * Fetches the data again when the app returns to the foreground or subscriptions begin to run, at a start or once the
 * websocket has reconnected: at once if the screen is visible, otherwise when it next appears. It notices both even
 * while the screen is covered and doesn't render.
 */
export function useFreshData({ componentId, loading, alwaysRefetchOnAppear, refetch }: Options): void {
  const isStale = useRef(false);
  const isOutdated = useRef(false);
  const isVisible = useRef(true);

  const refresh = useEffectEvent((hasAged: boolean, isConnected = false) => {
    isOutdated.current ||= isConnected;
    // A query that is still running brings fresh data, unless it was asked for before subscriptions ran.
    isStale.current = (!loading || isOutdated.current) && (isStale.current || hasAged);
    if (!isStale.current || !isVisible.current || !isActive(getAppState())) return;
    isStale.current = false;
    isOutdated.current = false;
    // The query itself reports the failure.
    refetch().catch(() => {});
  });
  const appear = useEffectEvent((isShown: boolean) => {
    isVisible.current = isShown;
    if (isShown) refresh(alwaysRefetchOnAppear);
  });

  useEffect(() => onMissedChanges((isConnected) => refresh(true, isConnected)), []);
  useEffect(() => {
    const removers = [
      onNavigationEvent("componentDidAppear", (screen) => {
        if (screen.componentId === componentId) appear(true);
      }),
      onNavigationEvent("componentDidDisappear", (screen) => {
        if (screen.componentId === componentId) appear(false);
      }),
    ];
    return () => {
      for (const remove of removers) remove();
    };
  }, [componentId]);
}
