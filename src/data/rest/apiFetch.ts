import { getEndpoints } from "#/config/endpoints";
import { appActions } from "#/data/appActions";
import { getBaseHeaders } from "#/data/rest/baseHeaders";
import { jsonFetch, type JsonRequest } from "#/data/rest/jsonFetch";

/** Asks the service's REST interface. A failure reaches the caller once the maintenance check has run. */
export async function apiFetch<Answer>(path: string, request: JsonRequest = {}): Promise<Answer> {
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
    await appActions.checkMaintenanceMode();
    throw error;
  }
}
