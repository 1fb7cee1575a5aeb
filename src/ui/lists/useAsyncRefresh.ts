import { useState } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";

/** Runs a refresh and tells whether it still runs. A failure is reported, and the person may pull again. */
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
