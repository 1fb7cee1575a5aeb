import { onMissedChanges } from "#/data/graphql/late/missedChanges";
import { onNetworkChange } from "#/platform/network/network";

/** Calls back whenever what has failed may get through by now. Returns the remover. */
export function onConnectionBack(listener: () => void): () => void {
  const removers = [
    onMissedChanges((isConnected) => isConnected && listener()),
    // After a short gap, the websocket may go on as if nothing had happened.
    onNetworkChange(({ isInternetReachable }) => isInternetReachable && listener()),
  ];
  return () => removers.forEach((remove) => remove());
}
