import { useState } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";

/** Runs a refresh and tells whether it is still running. A failure is only reported: the person can try again. */
export function useAsyncRefresh(
  onRefresh: () => Promise<unknown>,
): [isRefreshing: boolean, refresh: () => void] {
  const [isRefreshing, setIsRefreshing] = useState(false);

  async function refresh() {
    setIsRefreshing(true);
    try {
      await onRefresh();
    } catch (error) {
      logErrorAndGetMessage(error, "refresh");
    }
    setIsRefreshing(false);
  }

  return [isRefreshing, () => void refresh()];
}
