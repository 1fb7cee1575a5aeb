import { onMissedChanges } from "#/data/graphql/late/missedChanges";
import { hasSessionExpired } from "#/data/session";
import { isActive, onAppStateChange } from "#/platform/device/appState";
import { onNetworkChange } from "#/platform/network/network";

/** In milliseconds. A request can break while the connection stays: nothing else would tell when to try it again. */
const LONGEST_WAIT = 5 * 60_000;

/** Calls back whenever what has failed may get through by now. Returns the remover. */
export function onConnectionBack(listener: () => void): () => void {
  const tryAgain = () => hasSessionExpired() || listener();
  const timer = setInterval(tryAgain, LONGEST_WAIT);
  const removers = [
    () => clearInterval(timer),
    // Android soon stops the timers.
    onAppStateChange((state) => isActive(state) || tryAgain()),
    onMissedChanges((isConnected) => isConnected && listener()),
    // After a short gap, the websocket may go on as if nothing had happened.
    onNetworkChange(({ isInternetReachable }) => isInternetReachable && listener()),
  ];
  return () => removers.forEach((remove) => remove());
}
