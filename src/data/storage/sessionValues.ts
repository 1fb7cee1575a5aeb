import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { makeSafePromise } from "#/data/errors/makeSafe";
import type { IEntityLabels, IEntityTitlePlaceholders } from "#/data/schema.generated";
import type { AuthUser } from "#/data/storage/AuthUser";
import { getBackend } from "#/data/storage/backend";
import { storedJson } from "#/data/storage/storedJson";
import { storedSecret } from "#/data/storage/storedSecret";
import { logger } from "#/outside/logger";
import { isAndroid } from "#/platform/device/device";

const authToken = storedSecret("authToken");
const authTokenOrganization = storedSecret("authTokenOrganization");
const oktaAuthTokenUuid = storedSecret("authAuth");

/** A plain mark that there is a token. Some Android phones lose what they protect, and the mark then tells so. */
const CANARY = "authCanary";

const markAuthToken = makeSafePromise("Storage::markAuthToken", async (isStored: boolean) => {
  const { values } = getBackend();
  await (isStored ? values.setItem(CANARY, "1") : values.removeItem(CANARY));
});

const reportLostAuthToken = makeSafePromise("Storage::reportLostAuthToken", async () => {
  if ((await getBackend().values.getItem(CANARY)) === "1") logger.error("Android Rehydration Bug");
});

/** The session's bearer token, null when nobody is signed in. */
export async function getAuthToken(): Promise<string | null> {
  try {
    const token = await authToken.get();
    if (!token && isAndroid) void reportLostAuthToken();
    return token;
  } catch (error) {
    logErrorAndGetMessage(error, "Storage::getAuthToken");
    return null;
  }
}

let hasSignedIn = false;

/** Whether somebody has signed in since the start. */
export const hasSignedInSinceStart = (): boolean => hasSignedIn;

/** An empty token, or none, removes the stored one. */
export async function setAuthToken(token?: string | null): Promise<void> {
  hasSignedIn ||= Boolean(token);
  if (isAndroid) void markAuthToken(Boolean(token));
  try {
    await authToken.set(token);
  } catch (error) {
    logErrorAndGetMessage(error, token ? "Storage::setAuthToken" : "Storage::removeAuthToken");
  }
}

/** The token of a device that several people share. */
export async function getAuthTokenOrganization(): Promise<string | null> {
  try {
    return await authTokenOrganization.get();
  } catch (error) {
    logErrorAndGetMessage(error, "Storage::getAuthTokenOrganization");
    return null;
  }
}

export async function setAuthTokenOrganization(token?: string | null): Promise<void> {
  try {
    await authTokenOrganization.set(token);
  } catch (error) {
    logErrorAndGetMessage(
      error,
      token ? "Storage::setAuthTokenOrganization" : "Storage::removeAuthTokenOrganization",
    );
  }
}

const authUser = storedJson<AuthUser>("authUser");

/** The read or write that began last. A slower read from before a sign-out must not bring its person back. */
let latest: { value?: AuthUser | null } = {};

export async function getAuthUser(): Promise<AuthUser | null> {
  const read = (latest = { ...latest });
  read.value = await authUser.get();
  return read.value;
}

export function setAuthUser(value: AuthUser | null): Promise<void> {
  latest = { value };
  return authUser.set(value);
}

/** The stored record without waiting for the device, where this run has read or written it. */
export const peekAuthUser = (): AuthUser | null => latest.value ?? null;

/** What start-up needs to choose the first screen. */
export const getAuthTokenAndUserAndAuthTokenOrganization = () =>
  Promise.all([getAuthToken(), getAuthUser(), getAuthTokenOrganization()]);

/** "SAML" after a sign-in through the organization's identity provider. */
export const getAuthFlow = () => getBackend().values.getItem("authFlow");
export const setAuthFlow = (flow?: string | null) => getBackend().values.setItem("authFlow", flow ?? "");

/** The service's session behind a sign-in through an identity provider; empty without one. */
export const getOktaAuthTokenUuid = async () => (await oktaAuthTokenUuid.get()) ?? "";
export const setOktaAuthTokenUuid = (uuid: string) => oktaAuthTokenUuid.set(uuid);

export const { get: getOrganizationId, set: setOrganizationId } = storedJson<number>("ORGANIZATION_ID");

/** The organization's names for its entities, and its example titles, as the service sent them last. */
export const { get: getOrgLabels, set: setOrgLabels } = storedJson<IEntityLabels>("organizationLabels");
export const { get: getOrgTitlePlaceholders, set: setOrgTitlePlaceholders } =
  storedJson<IEntityTitlePlaceholders>("organizationPlaceholders");

/** The bottom tab selected last. */
export const { get: getPreviousTabId, set: setPreviousTabId } = storedJson<string>("previousTabId");
