/*
 * Connects a test file to one service and, before each test, empties the device's storage and
 * signs the member in through the code endpoint. The hooks fill the exported bindings, which tests
 * then read. The two helpers work at the service's end instead: one queries it as the admin, the
 * other reads which operations it has received.
 */
import { afterAll, afterEach, beforeAll, beforeEach, vi } from "vitest";
import { getGraphQLClient } from "#/data/graphql/client";
import { setCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { apiFetch } from "#/data/rest/apiFetch";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getAuthUserFromAuthResponse } from "#/data/storage/getAuthUserFromAuthResponse";
import { setAuthToken, setAuthUser } from "#/data/storage/sessionValues";
import { files } from "#/offline/offlineFolderForTests";
import { personalWork } from "#/offline/shared/personalWork";
import type { Service } from "../../service/startService";

/**
 * These three are undefined until the hooks have run, so read them inside tests or hooks, not
 * while the test file loads.
 */
export let service: Service;
export let organizationId: number;
export let userId: number;

/** Each test begins on an empty device with the member signed in. The test file must mock `offlineFolder`. */
export function setUpDevice(): void {
  beforeAll(async () => {
    service = await connectToService();
  });
  // The arrow function matters: `service` is still undefined when this hook is registered.
  afterAll(() => service.stop());
  beforeEach(async () => {
    await personalWork.close({ isKept: false });
    localStorage.clear();
    files.clear();
    await signInAnew(service);
    const data = { credential: service.people.member, code: service.code };
    const answer = await apiFetch<AuthResponse>("code/verify", { method: "POST", data });
    await Promise.all([
      setAuthToken(answer.token.key),
      setAuthUser(getAuthUserFromAuthResponse(answer)),
      getGraphQLClient(),
    ]);
    // An answer without an organization gives 0, which keeps the type a plain number.
    organizationId = answer.organization?.id ?? 0;
    userId = answer.user.id;
    await personalWork.open(userId);
    setCurrentOrganizationId(organizationId);
  });
  // Otherwise a spy from one test would still be in place during the next.
  afterEach(() => void vi.restoreAllMocks());
}

/** The data of the answer that the admin gets. */
export const ask = async (query: string, variables: Record<string, unknown> = {}) =>
  Object(await service.control.act({ email: service.people.admin }, { query, variables })).data;

/** The variables of each operation of this name that the device has sent. */
export const getSent = (name: string) =>
  service.control.received.requests
    .flatMap(({ operations }) => operations)
    .filter((operation) => operation.name === name)
    .map(({ variables }) => variables);
