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
 * The result of `read`, which looks at the clock. It is read again every minute, and when the app returns to the
 * foreground. A component that looks at the clock while rendering would keep its first result.
 */
export const useAtThisMoment = <Value extends string | number | boolean>(read: () => Value): Value =>
  useSyncExternalStore(subscribe, read, read);
