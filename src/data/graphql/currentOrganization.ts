import { useSyncExternalStore } from "react";
import { makeListeners } from "#/platform/runtime/makeListeners";

let organizationId: number | null = null;
const listeners = makeListeners();

export const onOrganizationChange = listeners.add;

/** Where people work now; none while signed out. Screens that are about to close may belong to another one. */
export const getCurrentOrganizationId = (): number | null => organizationId;

export function setCurrentOrganizationId(id: number | null): void {
  organizationId = id;
  listeners.call();
}

export const useCurrentOrganizationId = (): number | null =>
  useSyncExternalStore(listeners.add, getCurrentOrganizationId, getCurrentOrganizationId);
