import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";

let session = new AbortController();
let isExpired = false;
const memories: { clear: () => void }[] = [];

/** At a sign-out, and again at the next sign-in: whatever is still under way for the last person must end. */
export function endSession(): void {
  session.abort();
  for (const memory of memories) memory.clear();
  session = new AbortController();
  isExpired = false;
}

/** While the service doesn't know the session, the person can only sign out, and in again. */
export function noteExpiry(hasExpired: boolean): void {
  isExpired = hasExpired;
}

export const hasSessionExpired = (): boolean => isExpired;

/** Returns a function that tells, later, whether the person of this moment is still signed in. */
export function watchSession(): () => boolean {
  const { signal } = session;
  return () => !signal.aborted;
}

/** Returns the remover. */
export function onSessionEnd(listener: () => void): () => void {
  const { signal } = session;
  signal.addEventListener("abort", listener);
  return () => signal.removeEventListener("abort", listener);
}

/** A memory that ends with each session: on a shared device, the next person would act by it. */
export function makeSessionMap<Key, Value>(): Map<Key, Value> {
  const memory = new Map<Key, Value>();
  memories.push(memory);
  return memory;
}

/** Returns a function that tells, later, whether the person still works in this organization. */
export function watchOrganization(organizationId: number | null): () => boolean {
  const isSignedIn = watchSession();
  return () => isSignedIn() && getCurrentOrganizationId() === organizationId;
}
