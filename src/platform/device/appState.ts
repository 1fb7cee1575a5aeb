import { AppState } from "react-native";

/** "active" in the foreground; "inactive" or "background" otherwise. */
export const getAppState = (): string => AppState.currentState;

export const isActive = (state: string): boolean => state === "active";

/** Resolves once the app is in the foreground. */
export const waitUntilActive = (): Promise<void> =>
  new Promise((resolve) => {
    if (isActive(getAppState())) return resolve();
    const stopListening = onAppStateChange((state) => {
      if (!isActive(state)) return;
      stopListening();
      resolve();
    });
  });

const isInactive = (state: string): boolean => /inactive|background/.test(state);

/** Calls the listener with each new state; returns its remover. */
export function onAppStateChange(listener: (state: string) => void): () => void {
  const subscription = AppState.addEventListener("change", listener);
  return () => subscription.remove();
}

/** Tells when the app comes to the foreground and when it leaves it; returns its remover. */
export function addAppStateListener(onBecomeActive: () => void, onBecomeInactive?: () => void): () => void {
  let previous = getAppState();
  return onAppStateChange((state) => {
    const was = previous;
    previous = state;
    if (isInactive(was) && isActive(state)) onBecomeActive();
    else if (isActive(was) && isInactive(state)) onBecomeInactive?.();
  });
}
