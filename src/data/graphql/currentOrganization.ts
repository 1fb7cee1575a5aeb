import { useSyncExternalStore } from "react";

let organizationId: number | null = null;
const listeners = new Set<() => void>();

/** The organization that requests go to; none while signed out. */
export const getCurrentOrganizationId = (): number | null => organizationId;

export function setCurrentOrganizationId(id: number | null): void {
  organizationId = id;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useCurrentOrganizationId = (): number | null =>
  useSyncExternalStore(subscribe, getCurrentOrganizationId, getCurrentOrganizationId);
