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
 * What `read` makes of the time: again every minute, and when the app returns to the foreground. A component that looks
 * at the clock itself keeps its first answer; the linter refuses that.
 */
export function useAtThisMoment<Value extends string | number | boolean>(read: (now: Date) => Value): Value {
  const readNow = () => read(new Date());
  return useSyncExternalStore(subscribe, readNow, readNow);
}
