import { RefreshControl, type RefreshControlProps } from "react-native";
import { useAsyncRefresh } from "#/ui/lists/useAsyncRefresh";

export interface AsyncRefreshControlProps extends Omit<RefreshControlProps, "refreshing" | "onRefresh"> {
  onRefresh: () => Promise<unknown>;
}

/** Pull to refresh. The spinner turns until the refresh has ended. */
export function AsyncRefreshControl({ onRefresh, ...props }: AsyncRefreshControlProps) {
  const [isRefreshing, refresh] = useAsyncRefresh(onRefresh);
  return <RefreshControl {...props} refreshing={isRefreshing} onRefresh={refresh} />;
}
