import { type ReactNode, useSyncExternalStore } from "react";
import { persistor, store } from "#/data/store/store";

/** Shows nothing until the stored state is back: a form must not open on an empty draft. */
export function PersistedStoreGate({ children }: { children: ReactNode }) {
  return useSyncExternalStore(store.subscribe, persistor.isRestored) ? children : null;
}
