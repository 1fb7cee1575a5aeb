import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";

let endedSessions = 0;

/** At a sign-out: what is still under way for this person sends and stores nothing more. */
export function endOfflineSession(): void {
  endedSessions += 1;
}

/** Gives the question whether the person of this moment is still signed in. */
export function watchSession(): () => boolean {
  const session = endedSessions;
  return () => session === endedSessions;
}

/**
 * Gives the question whether requests still go out for this person in this organization. One about another
 * organization's work order would make the service send the app back there.
 */
export function watchOrganization(organizationId: number): () => boolean {
  const isSignedIn = watchSession();
  return () => isSignedIn() && getCurrentOrganizationId() === organizationId;
}
