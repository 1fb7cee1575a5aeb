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

export const isWorkstationModeActive = getIsActive;

export const useWorkstationModeIsActive = (): boolean =>
  useSyncExternalStore(subscribe, getIsActive, getIsActive);

let organizationId: number | null = null;

export function setWorkstationModeOrgId(id: number | null): void {
  organizationId = id;
}

/** Its settings belong to the organization that the device was shared in. */
export const workstationModeWasStartedInCurrentOrg = (currentOrganizationId: number): boolean =>
  currentOrganizationId === organizationId;
