import { env } from "#/config/environment";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { isHTTPError } from "#/data/rest/HTTPError";
import { jsonFetch } from "#/data/rest/jsonFetch";
import type { StatusDocument } from "#/layouts/props/shell";
import { setMaintenanceRoot } from "#/layouts/roots";

const HEADERS = {
  "Cache-Control": "no-cache, no-store, must-revalidate",
  Pragma: "no-cache",
  Expires: "0",
};

/** Null when it can't be told: there is no connection, or no sensible answer. */
export async function makeCheckMaintenanceRequest(): Promise<StatusDocument | null> {
  try {
    return (await jsonFetch<StatusDocument | null>(env.statusDocument, { headers: HEADERS })) ?? {};
  } catch (error) {
    logErrorAndGetMessage(error, {
      from: "maintenanceCheckRequest",
      MAINTENANCE_CHECK_URL: env.statusDocument,
    });
    // A document that was taken away says that all is well.
    return isHTTPError(error) && error.status < 500 ? {} : null;
  }
}

export const shouldMaintenanceModeStart = (document: StatusDocument | null): document is StatusDocument =>
  document?.status === "maintenance";

/** Only the status "maintenance" opens the screen, but any status keeps it open: another one may follow. */
export const shouldMaintenanceModeEnd = (document: StatusDocument | null): boolean =>
  document !== null && !document.status;

/** Replaces the whole app while the service is being worked on. Resolves to whether it did. */
export async function checkMaintenanceMode(): Promise<boolean> {
  const document = await makeCheckMaintenanceRequest();
  if (!shouldMaintenanceModeStart(document)) return false;
  await setMaintenanceRoot(document);
  return true;
}
