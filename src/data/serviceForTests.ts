import { vi } from "vitest";
import { WebSocket } from "ws";
import { setCurrentEndpoints } from "#/config/endpoints";
import { initGraphQLClient } from "#/data/graphql/client";
import { apiFetch } from "#/data/rest/apiFetch";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { switchToEphemeralStorage } from "#/data/storage/backend";
import { setAuthToken } from "#/data/storage/sessionValues";
import { initUploadFile } from "#/data/upload/uploader";
import { type Service, startService } from "../../service/startService";

/** A sample service of the test's own, to which the client now talks. */
export async function connectToService(): Promise<Service> {
  const service = await startService();
  Reflect.get(window, "happyDOM").setURL(service.url);
  vi.stubGlobal("WebSocket", WebSocket);
  setCurrentEndpoints({ http: `${service.url}/api/`, ws: `${service.url}/subscriptions` });
  initUploadFile();
  return service;
}

/** The app as on a new device, with the admin just signed in; the service begins anew as well. */
export async function signInAnew(service: Service): Promise<void> {
  service.control.reset();
  switchToEphemeralStorage();
  const data = { credential: service.people.admin, code: service.code };
  const { token } = await apiFetch<AuthResponse>("code/verify", { method: "POST", data });
  await setAuthToken(token.key);
  initGraphQLClient();
}
