import { useZLNetworkState } from "#/data/useZLNetworkState";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";

/** Every screen that asks the service has it. */
const OfflineErrorView = showWhenLoaded(
  loadOnce(async () => (await import("#/ui/query/OfflineErrorView")).OfflineErrorView),
);

/** Stands in the place of a screen whose code a browser can't fetch without a connection. */
export const WaitingForCode = () =>
  useZLNetworkState().isInternetReachable === false ? <OfflineErrorView /> : null;
