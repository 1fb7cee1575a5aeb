import { useEffect, useEffectEvent } from "react";
import { onNetworkChange } from "#/platform/network/network";

/** Runs what has failed again as soon as the internet is back: nobody should have to find out that it is. */
export function useRetryOnReconnect(hasFailed: boolean, retry: () => void): void {
  const onReconnect = useEffectEvent(retry);
  useEffect(() => {
    if (!hasFailed) return undefined;
    let wasAway = false;
    return onNetworkChange(({ isInternetReachable }) => {
      if (wasAway && isInternetReachable) onReconnect();
      wasAway = !isInternetReachable;
    });
  }, [hasFailed]);
}
