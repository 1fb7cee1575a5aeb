import { isConnectionFailure } from "#/platform/network/isConnectionFailure";

/** The requests for the two documents that every start reads. That they fail without a connection says nothing. */
const EXPECTED_OFFLINE = ["maintenanceCheckRequest", "requestVersionData"];

/**
 * Reports that would only be noise: a lost connection that nobody was hurt by. Errors that nobody caught come without a
 * context.
 */
export function isIgnoredReport(message: string, context?: object): boolean {
  if (message.includes("branch_force_new_session")) return true;
  if (!isConnectionFailure(message)) return false;
  return !context || ("from" in context && EXPECTED_OFFLINE.includes(String(context.from)));
}
