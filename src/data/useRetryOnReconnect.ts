import { useEffect } from "react";
import { onNetworkChange } from "#/platform/network/network";

/** Asks anew what failed without a connection. Nobody sees that a provider's query has failed, nor can repeat it. */
export function useRetryOnReconnect(error: object | undefined, refetch: () => Promise<unknown>): void {
  const hasFailed = !!error;
  useEffect(() => {
    if (!hasFailed) return;
    let wasAway = false;
    return onNetworkChange(({ isInternetReachable }) => {
      // A further failure stands in the query's result.
      if (wasAway && isInternetReachable) refetch().catch(() => {});
      wasAway = !isInternetReachable;
    });
  }, [hasFailed, refetch]);
}
