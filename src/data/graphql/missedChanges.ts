import { addAppStateListener } from "#/platform/device/appState";
import { makeListeners } from "#/platform/runtime/makeListeners";

/** In milliseconds. On a slow line, or where no websocket gets through, people still see news soon. */
const LONGEST_WAIT = 1000;

/** The app closed the websocket because the organization changed: everything is asked anew. */
const ORGANIZATION_CHANGED = 4499;

const listeners = makeListeners();
const firstConnection = makeListeners();
let patience: ReturnType<typeof setTimeout> | undefined;

/**
 * Calls back when subscriptions run again after a gap, in which the service told nobody of its changes: the app was in
 * the background, or its websocket had broken. Returns the remover.
 */
export const onMissedChanges = listeners.add;

/** Calls back when subscriptions run for the first time. What the service had answered before may have changed. */
export const onFirstConnection = firstConnection.add;

addAppStateListener(
  () => {
    patience = setTimeout(listeners.call, LONGEST_WAIT);
  },
  () => clearTimeout(patience),
);

/** The handlers by which a websocket tells that it runs, perhaps after a gap. */
export function watchForGaps() {
  let hasRun = false;
  let hasGap = false;
  return {
    closed(event: unknown) {
      hasGap ||= Reflect.get(Object(event), "code") !== ORGANIZATION_CHANGED;
    },
    connected() {
      if (hasGap) {
        clearTimeout(patience);
        listeners.call();
      } else if (!hasRun) firstConnection.call();
      hasRun = true;
      hasGap = false;
    },
  };
}
