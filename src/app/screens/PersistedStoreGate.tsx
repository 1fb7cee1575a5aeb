import { type ReactNode, useSyncExternalStore } from "react";
import { persistor } from "#/data/store/store";

const subscribe = (listener: () => void) => persistor.subscribe(listener);
const isRestored = () => persistor.getState().bootstrapped;

interface Props {
  children: ReactNode;
}

/** Shows nothing until the stored state is back: a form must not open on an empty draft. */
export function PersistedStoreGate({ children }: Props) {
  return useSyncExternalStore(subscribe, isRestored, isRestored) ? children : null;
}
