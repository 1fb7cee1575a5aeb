import { ensureError } from "#/outside/ensureError";
import {
  isAuthorizationError,
  isNetworkError,
  offlineUserErrorMessage,
  SessionEnded,
  sessionExpired,
} from "#/data/errors/errorKinds";
import { isHTTPError } from "#/data/rest/HTTPError";
import { logger } from "#/outside/logger";

export const defaultError = { error: "Oops! Unexpected error…" };

export const noConnection = "Couldn't connect. Please check your Internet connection.";

/** Reports what nobody expected, and gives the text to show, empty if the person has signed out. `context` is a record, or just where it happened. */
export function logErrorAndGetMessage(value: unknown, context?: string | Record<string, unknown>): string {
  const error = ensureError(value);
  if (error instanceof SessionEnded) return "";
  // Over HTTP/2 an answer without words has no status text either.
  if (isHTTPError(error)) return error.message || defaultError.error;
  if (error.message.includes(offlineUserErrorMessage)) return error.message;
  if (isAuthorizationError(error)) return sessionExpired;
  logger.error(error, typeof context === "string" ? { from: context } : context);
  return isNetworkError(error) ? noConnection : defaultError.error;
}
