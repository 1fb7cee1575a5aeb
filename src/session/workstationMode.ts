import { useSyncExternalStore } from "react";
import { makeListeners } from "#/platform/runtime/makeListeners";

let isActive = false;
const listeners = makeListeners();

/** Several people share this device and sign in with a PIN. */
export function setWorkstationModeIsActive(value: boolean): void {
  isActive = value;
  listeners.call();
}

export const isWorkstationModeActive = (): boolean => isActive;

export const useWorkstationModeIsActive = (): boolean =>
  useSyncExternalStore(listeners.add, isWorkstationModeActive, isWorkstationModeActive);

let organizationId: number | null = null;

export function setWorkstationModeOrgId(id: number | null): void {
  organizationId = id;
}

/** The mode's settings belong to the organization in which the device was shared, and show only there. */
export const workstationModeWasStartedInCurrentOrg = (currentOrganizationId: number): boolean =>
  currentOrganizationId === organizationId;
