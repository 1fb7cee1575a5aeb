import { useSyncExternalStore } from "react";

let isActive = false;
const listeners = new Set<() => void>();

const getIsActive = (): boolean => isActive;

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Several people share this device and sign in with a PIN. */
export function setWorkstationModeIsActive(value: boolean): void {
  isActive = value;
  for (const listener of listeners) listener();
}

export const useWorkstationModeIsActive = (): boolean =>
  useSyncExternalStore(subscribe, getIsActive, getIsActive);
