/*
 * Wraps React Native's refresh control so that a caller only supplies a promise-returning
 * `onRefresh`, and the spinner follows that promise.
 */
import { useState } from "react";
import { RefreshControl, type RefreshControlProps } from "react-native";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";

/**
 * Both props are taken out because the component sets `refreshing` itself and needs an `onRefresh`
 * it can await.
 */
interface Props extends Omit<RefreshControlProps, "refreshing" | "onRefresh"> {
  /**
   * The resolved value is ignored; only the moment the promise settles counts.
   */
  onRefresh: () => Promise<unknown>;
}

/** Pull to refresh, turning until the refresh has ended. */
export function AsyncRefreshControl({ onRefresh, ...props }: Props) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  async function refresh() {
    setIsRefreshing(true);
    try {
      await onRefresh();
    } catch (error) {
      // Catching here keeps a failed refresh from becoming an unhandled rejection and lets the
      // line that stops the spinner run.
      logErrorAndGetMessage(error, "refresh");
    }
    setIsRefreshing(false);
  }

  // The caller's props come first, so they can't replace the two set here.
  return <RefreshControl {...props} refreshing={isRefreshing} onRefresh={refresh} />;
}
