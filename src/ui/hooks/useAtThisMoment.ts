import { useSyncExternalStore } from "react";
import { addAppStateListener } from "#/platform/device/appState";

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let stop: (() => void) | undefined;

function tick() {
  for (const listener of Array.from(listeners)) listener();
}

function start(): () => void {
  const timer = setInterval(tick, MINUTE);
  const removeListener = addAppStateListener(tick);
  return () => {
    clearInterval(timer);
    removeListener();
  };
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  stop ??= start();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stop?.();
    stop = undefined;
  };
}

/**
 * What `read` makes of the clock. It is asked again every minute, and when the app comes back to the foreground; a
 * component that reads the clock while it renders keeps its first answer.
 */
export const useAtThisMoment = <Value extends string | number | boolean>(read: () => Value): Value =>
  useSyncExternalStore(subscribe, read, read);
