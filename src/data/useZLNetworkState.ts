import { useSyncExternalStore } from "react";
import { type Network, onNetworkChange } from "#/platform/network/network";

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
const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

function publish(state: ZLNetworkState): void {
  current = state;
  for (const listener of Array.from(listeners)) listener();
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

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const getZLNetworkState = (): ZLNetworkState => current;

export const useZLNetworkState = (): ZLNetworkState =>
  useSyncExternalStore(subscribe, getZLNetworkState, getZLNetworkState);

const getIsExpensive = () => current.isConnectionExpensive === true;

/** For those who must not render again with every other change of the network. Unknown counts as cheap. */
export const useIsConnectionExpensive = (): boolean =>
  useSyncExternalStore(subscribe, getIsExpensive, getIsExpensive);
