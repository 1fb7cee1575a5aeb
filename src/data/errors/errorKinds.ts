import { isConnectionFailure } from "#/platform/network/isConnectionFailure";

export const isNetworkError = (error: Error): boolean => isConnectionFailure(error.message);

export const sessionExpired = "Your session has expired, please sign in again.";

/** The session has ended: nothing of it is shown any longer, and the person has to sign in again. */
export const isAuthorizationError = (error: Error | undefined): boolean =>
  /status code 401/i.test(error?.message ?? "");

/** Whoever asked has signed out. This has no text, so that nothing of it is shown to the next person. */
export class SessionEnded extends Error {
  override message = "The session to which this belongs has ended.";
}

/** Nothing was sent: somebody else has changed or deleted the same meanwhile, and the person reads of that first. */
export class Overtaken extends Error {
  constructor(
    readonly title: string,
    message: string,
  ) {
    super(message);
  }
}

export const offlineUserErrorMessage = "This operation is invalid while offline";
