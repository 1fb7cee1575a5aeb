import { isConnectionFailure } from "#/platform/network/isConnectionFailure";

export const isNetworkError = (error: Error): boolean => isConnectionFailure(error.message);

/** The session has ended: nothing of it is shown any longer, and the person has to sign in again. */
export const isAuthorizationError = (error: Error | undefined): boolean =>
  /status code 401/i.test(error?.message ?? "");

/** The GraphQL client does so at a sign-out and at a switch of the organization: whoever asked has left. */
export const isBrokenOff = (error: Error): boolean => error.name === "Invariant Violation";

export const offlineUserErrorMessage = "This operation is invalid while offline";
