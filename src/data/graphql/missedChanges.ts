import { addAppStateListener } from "#/platform/device/appState";
import { makeListeners } from "#/platform/runtime/makeListeners";

const listeners = makeListeners();

/**
 * Calls back when subscriptions run again after a gap, in which the service told nobody of its changes: the app was in
 * the background, or its websocket had broken. Returns the remover.
 */
export function onMissedChanges(listener: () => void): () => void {
  const removers = [listeners.add(listener), addAppStateListener(listener)];
  return () => removers.forEach((remove) => remove());
}

/** The app closed the websocket itself: nobody listened any more (1000), or the organization changed (4499). */
const CLOSED_ON_PURPOSE: unknown[] = [1000, 4499];

/** The handlers by which a websocket tells that it is back after a break. */
export function watchForBreaks() {
  let isBroken = false;
  return {
    closed(event: unknown) {
      isBroken ||= !CLOSED_ON_PURPOSE.includes(Reflect.get(Object(event), "code"));
    },
    connected() {
      if (isBroken) listeners.call();
      isBroken = false;
    },
  };
}
