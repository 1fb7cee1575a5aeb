import { getAppState, isActive, onAppStateChange } from "#/platform/device/appState";

/** Calls back after the delay, in milliseconds, or as soon as the app is put away: Android then runs no timers. */
export function callSoon(callback: () => void, delay: number): () => void {
  function cancel(): void {
    clearTimeout(timer);
    stopListening();
  }
  function run(): void {
    cancel();
    callback();
  }
  const timer = setTimeout(run, delay);
  const stopListening = onAppStateChange((state) => !isActive(state) && run());
  if (!isActive(getAppState())) void Promise.resolve().then(run);
  return cancel;
}
