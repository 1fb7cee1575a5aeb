import { RefreshControl, type RefreshControlProps } from "react-native";
import { useAsyncRefresh } from "#/ui/lists/useAsyncRefresh";

export interface AsyncRefreshControlProps extends Omit<RefreshControlProps, "refreshing" | "onRefresh"> {
  /** For what isn't the answer to the query of the `StandardQueryHandlerContainer` around it. */
  onRefresh?: () => Promise<unknown>;
}

/** Pull to refresh. The spinner turns until the refresh has ended. */
export function AsyncRefreshControl({ onRefresh, ...props }: AsyncRefreshControlProps) {
  const [isRefreshing, refresh] = useAsyncRefresh(onRefresh);
  return <RefreshControl {...props} refreshing={isRefreshing} onRefresh={refresh} />;
}
