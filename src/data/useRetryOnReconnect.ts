import { useEffect, useEffectEvent } from "react";
import { onNetworkChange } from "#/platform/network/network";

/** Repeats what has failed as soon as the internet is back, so that nobody has to do it by hand. */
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
