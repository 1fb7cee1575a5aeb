import { AppState } from "react-native";

/** "active" in the foreground; "inactive" or "background" otherwise. */
export const getAppState = (): string => AppState.currentState;

/** Calls the listener with each new state; returns its remover. */
export function onAppStateChange(listener: (state: string) => void): () => void {
  const subscription = AppState.addEventListener("change", listener);
  return () => subscription.remove();
}
