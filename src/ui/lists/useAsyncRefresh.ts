import { createContext, use, useState } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";

/** Asks again for what is shown. `StandardQueryHandlerContainer` provides it to all that lies within. */
export const RefetchContext = createContext<(() => Promise<unknown>) | undefined>(undefined);

/** Runs a refresh and tells whether it is still running. A failure is only reported: the person can try again. */
export function useAsyncRefresh(
  onRefresh?: () => Promise<unknown>,
): [isRefreshing: boolean, refresh: () => void] {
  const refetch = use(RefetchContext);
  const [isRefreshing, setIsRefreshing] = useState(false);

  async function refresh() {
    setIsRefreshing(true);
    try {
      await (onRefresh ?? refetch)?.();
    } catch (error) {
      logErrorAndGetMessage(error, "refresh");
    }
    setIsRefreshing(false);
  }

  return [isRefreshing, () => void refresh()];
}
