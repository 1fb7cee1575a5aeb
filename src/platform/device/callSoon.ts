import { getAppState, isActive, onAppStateChange } from "#/platform/device/appState";

/** Calls back after the delay, in milliseconds, or as soon as the app is put away: Android then runs no timers. */
export function callSoon(callback: () => void, delay: number): () => void {
  let isOver = false;
  function cancel(): void {
    isOver = true;
    clearTimeout(timer);
    stopListening();
  }
  function run(): void {
    if (isOver) return;
    cancel();
    callback();
  }
  const timer = setTimeout(run, delay);
  const stopListening = onAppStateChange((state) => !isActive(state) && run());
  // Only once idle: what else waits for the same answer goes first.
  if (!isActive(getAppState())) globalThis.requestIdleCallback?.(run);
  return cancel;
}
