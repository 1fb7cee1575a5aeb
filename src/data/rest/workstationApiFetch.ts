import { appActions } from "#/data/appActions";
import { apiFetch } from "#/data/rest/apiFetch";
import { HTTPError, isHTTPError } from "#/data/rest/HTTPError";
import { localUniqueIdPromise } from "#/data/rest/localUniqueId";
import type { Query } from "#/data/rest/toQueryString";
import { getAuthTokenOrganization } from "#/data/storage/sessionValues";
import { device } from "#/platform/device/device";
import { showAlert } from "#/platform/controls/showAlert";

const SESSION_EXPIRED = "The Workstation Session has expired.";

/** A call in the name of a device that several people share. Without its session, the app returns to signing in. */
export async function workstationApiFetch<Answer>(
  path: string,
  data: Query,
  method: string,
): Promise<Answer> {
  const [deviceId, token] = await Promise.all([localUniqueIdPromise, getAuthTokenOrganization()]);
  if (!token) {
    await appActions.stopWorkstationModeAndReroot();
    // The same error as when the service refuses a lost session: callers handle both alike.
    throw new HTTPError("", { status: 403, statusText: SESSION_EXPIRED });
  }

  const record = { ...data, deviceId, deviceName: device.name };
  try {
    return await apiFetch<Answer>(path, {
      method,
      headers: { authorization: `Bearer ${token}` },
      ...(method === "GET" ? { query: record } : { data: record }),
    });
  } catch (error) {
    if (isHTTPError(error, 403)) {
      await appActions.stopWorkstationModeAndReroot();
      // Not before: the sign-out dismisses all alerts.
      showAlert("Error", SESSION_EXPIRED);
    }
    throw error;
  }
}
