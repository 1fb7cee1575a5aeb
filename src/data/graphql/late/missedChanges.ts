import { addAppStateListener } from "#/platform/device/appState";
import { makeListeners } from "#/platform/runtime/makeListeners";

/** In milliseconds. On a slow line, or where no websocket gets through, people still see news soon. */
const LONGEST_WAIT = 1000;

/** The app closed the websocket because the organization changed: everything is asked anew. */
const ORGANIZATION_CHANGED = 4499;

const listeners = makeListeners<[isConnected: boolean]>();
const promptConnection = makeListeners();
let patience: ReturnType<typeof setTimeout> | undefined;
let hasWebsocket = false;

/**
 * Calls back when subscriptions run again after a gap, in which the service told nobody of its changes: the app was in
 * the background, or its websocket had broken. Where connecting takes long, it also calls before. Returns the remover.
 */
export const onMissedChanges = listeners.add;

/** For a change of the person's own that may have arrived though its answer was lost. */
export const tellOfMissedChanges = (): void => listeners.call(false);

/** Calls back when subscriptions soon ran. Little that the service had answered before can have changed. */
export const onPromptConnection = promptConnection.add;

/** Whether the service tells of changes now. On some networks, no websocket gets through. */
export const hearsOfChanges = (): boolean => hasWebsocket;

addAppStateListener(
  () => {
    patience = setTimeout(() => listeners.call(false), LONGEST_WAIT);
  },
  () => clearTimeout(patience),
);

/** The handlers by which a websocket tells that it runs, perhaps after a gap. */
export function watchForGaps() {
  let hasGap = false;
  let connecting: ReturnType<typeof setTimeout> | undefined;
  return {
    connecting() {
      clearTimeout(connecting);
      connecting = setTimeout(() => (hasGap = true), LONGEST_WAIT);
    },
    closed(event: unknown) {
      hasWebsocket = false;
      hasGap ||= Reflect.get(Object(event), "code") !== ORGANIZATION_CHANGED;
    },
    connected() {
      hasWebsocket = true;
      clearTimeout(connecting);
      if (hasGap) {
        clearTimeout(patience);
        listeners.call(true);
      } else promptConnection.call();
      hasGap = false;
    },
  };
}
