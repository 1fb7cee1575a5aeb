import { addAppStateListener, getAppState, isActive } from "#/platform/device/appState";
import { makeListeners } from "#/platform/runtime/makeListeners";

/** In milliseconds. On a slow line, or where no websocket gets through, people still see news soon. */
const LONGEST_WAIT = 1000;
const MINUTE = 60_000;
const QUARTER_OF_AN_HOUR = 15 * MINUTE;

const listeners = makeListeners<[isConnected: boolean]>();
let patience: ReturnType<typeof setTimeout> | undefined;
let hasWebsocket = false;

/**
 * Calls back each time subscriptions begin to run. The service told nobody of what changed before: while the app was in
 * the background, its websocket was broken, or the first screen had its answer already. On the app's return, it also
 * calls back before if connecting takes long. Nor does the service tell of what only the clock changes, such as work that
 * begins or becomes overdue: it calls back every quarter of an hour, too. Returns the remover.
 */
export const onMissedChanges = listeners.add;

/** Where the cache may lack a change: its answer was lost, an older one has come after it, or no websocket gets through. */
export const tellOfMissedChanges = (): void => listeners.call(false);

/** Whether the service tells of changes now. On some networks, no websocket gets through. */
export const hearsOfChanges = (): boolean => hasWebsocket;

/** To be told when subscriptions run, and when they have ended. */
export function setHearsOfChanges(hears: boolean): void {
  hasWebsocket = hears;
  if (!hears) return;
  clearTimeout(patience);
  listeners.call(true);
}

addAppStateListener(
  () => {
    patience = setTimeout(() => listeners.call(false), LONGEST_WAIT);
  },
  () => clearTimeout(patience),
);

/** In milliseconds. The service's clock may be behind, and not all devices may ask it in the same second. */
const delay = Math.round((1 + 2 * Math.random()) * MINUTE);

/** Most work begins and is due at such times. */
function followClock(): void {
  const wait = QUARTER_OF_AN_HOUR - ((Date.now() - delay) % QUARTER_OF_AN_HOUR);
  setTimeout(() => {
    if (isActive(getAppState())) listeners.call(false);
    followClock();
  }, wait);
}
followClock();
