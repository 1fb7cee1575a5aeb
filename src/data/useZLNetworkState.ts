import { useSyncExternalStore } from "react";
import { type Network, onNetworkChange } from "#/platform/network/network";
import { makeListeners } from "#/platform/runtime/makeListeners";

interface ZLNetworkState extends Network {
  /** Nothing has changed for a while. An outage becomes stable too. */
  isNetworkStable: boolean;
}

/** In milliseconds. */
const STABLE_AFTER = { reachable: 10_000, unreachable: 5_000 };

let current: ZLNetworkState = {
  type: "unknown",
  isConnectionExpensive: null,
  isInternetReachable: null,
  isNetworkStable: false,
};
const listeners = makeListeners();
let timer: ReturnType<typeof setTimeout> | undefined;

function publish(state: ZLNetworkState): void {
  current = state;
  listeners.call();
}

onNetworkChange((network) => {
  if (
    network.type === current.type &&
    network.isConnectionExpensive === current.isConnectionExpensive &&
    network.isInternetReachable === current.isInternetReachable
  )
    return;
  const isReachable = network.isInternetReachable === true;
  const state = { ...network, isNetworkStable: current.isNetworkStable && isReachable };
  publish(state);
  clearTimeout(timer);
  timer = setTimeout(
    () => publish({ ...state, isNetworkStable: true }),
    isReachable ? STABLE_AFTER.reachable : STABLE_AFTER.unreachable,
  );
});

export const getZLNetworkState = (): ZLNetworkState => current;

export const useZLNetworkState = (): ZLNetworkState =>
  useSyncExternalStore(listeners.add, getZLNetworkState, getZLNetworkState);

const getIsExpensive = () => current.isConnectionExpensive === true;

/** For components that mustn't render anew at every other change of the network. Unknown counts as cheap. */
export const useIsConnectionExpensive = (): boolean =>
  useSyncExternalStore(listeners.add, getIsExpensive, getIsExpensive);
