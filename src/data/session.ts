import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";

let session = new AbortController();

/** At a sign-out and at the next sign-in: what is still under way for the last person sends and stores nothing more. */
export function endSession(): void {
  session.abort();
  session = new AbortController();
}

/** Gives the question whether the person of this moment is still signed in. */
export function watchSession(): () => boolean {
  const { signal } = session;
  return () => !signal.aborted;
}

/** Gives the function that stops listening. */
export function onSessionEnd(listener: () => void): () => void {
  const { signal } = session;
  signal.addEventListener("abort", listener);
  return () => signal.removeEventListener("abort", listener);
}

/**
 * Gives the question whether requests still go out for this person in this organization. One about another
 * organization's work order would make the service send the app back there.
 */
export function watchOrganization(organizationId: number | null): () => boolean {
  const isSignedIn = watchSession();
  return () => isSignedIn() && getCurrentOrganizationId() === organizationId;
}
