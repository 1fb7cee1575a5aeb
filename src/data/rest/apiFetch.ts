import { getEndpoints } from "#/config/endpoints";
import { appActions } from "#/data/appActions";
import { SessionEnded } from "#/data/errors/errorKinds";
import { getBaseHeaders } from "#/data/rest/baseHeaders";
import { isHTTPError } from "#/data/rest/HTTPError";
import { jsonFetch, type JsonRequest } from "#/data/rest/jsonFetch";
import { watchSession } from "#/data/session";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";

/** In milliseconds. The person waits meanwhile for what has gone wrong. */
const LONGEST_CHECK = 3000;

/**
 * Asks the service's REST interface. The maintenance check follows each failure. Unless the service itself says why it
 * refuses, the caller hears of the failure after the check: a maintenance explains it better. What comes after a sign-out
 * or sign-in, good or bad, is nobody's.
 */
export async function apiFetch<Answer>(path: string, request?: JsonRequest): Promise<Answer> {
  const isSameSession = watchSession();
  return ask<Answer>(path, request).finally(() => {
    if (!isSameSession()) throw new SessionEnded();
  });
}

async function ask<Answer>(path: string, request: JsonRequest = {}): Promise<Answer> {
  try {
    return await jsonFetch<Answer>(getEndpoints().http + path.replace(/^\//, ""), {
      ...request,
      headers: {
        ...getBaseHeaders(),
        ...request.headers,
        "x-selected-locale": appActions.getCurrentLocale(),
      },
    });
  } catch (error) {
    const check = withTimeLimit(appActions.checkMaintenanceMode(), LONGEST_CHECK).catch(() => {});
    if (!isHTTPError(error) || error.status >= 500) await check;
    throw error;
  }
}
