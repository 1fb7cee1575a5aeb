import { safeOktaLogout } from "#/auth/identity/identitySession";
import { AuthFlows } from "#/auth/shared/AuthFlows";
import { forgetHandledUsers } from "#/auth/session/onceForEachUser";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { ensureOrganizationId } from "#/data/graphql/client";
import { apiFetch } from "#/data/rest/apiFetch";
import { removeInviteLinkData } from "#/data/storage/appValues";
import {
  getAuthFlow,
  getAuthToken,
  getAuthTokenOrganization,
  getOktaAuthTokenUuid,
  setAuthFlow,
  setAuthToken,
  setAuthUser,
  setOktaAuthTokenUuid,
  setPreviousTabId,
} from "#/data/storage/sessionValues";
import { persistor } from "#/data/store/store";
import { setLabels } from "#/i18n/entityLabels";
import { setTitlePlaceholders } from "#/i18n/titlePlaceholders";
import { getAuthRoot } from "#/layouts/auth";
import { setAuthRoot, setWorkstationModeRoot } from "#/layouts/roots";
import { clearOfflineData } from "#/offline/shared/clearOfflineData";
import { Analytics } from "#/outside/Analytics";
import { DeepLinkService } from "#/outside/DeepLinkService";
import { clearPushNotifications } from "#/outside/PushNotifications";
import { SupportChat } from "#/outside/SupportChat";

let running: Promise<void> | undefined;

/** A sign-in must not be undone by the end of the sign-out before it. */
export const waitForLogout = (): Promise<void> => running ?? Promise.resolve();

/**
 * Ends the session on this device and opens the sign-in, or the workstation's list of people. Never fails; the source
 * names the caller in reports.
 */
export function logout(source: string): Promise<void> {
  running ??= signOut(source).finally(() => {
    running = undefined;
  });
  return running;
}

async function signOut(source: string): Promise<void> {
  const report = (error: unknown) => void logErrorAndGetMessage(error, source);

  await tellService().catch(report);
  persistor.purge().catch(report);
  forgetHandledUsers();
  await setAuthToken(null);
  await setAuthUser(null);
  await setOktaAuthTokenUuid("").catch(report);

  void DeepLinkService.logout();
  Analytics.reset();
  void SupportChat.setUser(null);
  await setPreviousTabId(null);

  // A flow that can't be read counts as none: the person must reach the sign-in all the same.
  const flow = await getAuthFlow().catch(report);
  if (flow === AuthFlows.Saml) void safeOktaLogout();
  await setAuthFlow(null).catch(report);

  if (await getAuthTokenOrganization()) await setWorkstationModeRoot();
  else await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));

  setLabels(null);
  setTitlePlaceholders(null);
  await removeInviteLinkData();
  await clearOfflineData().catch(report);
  clearPushNotifications();
  await ensureOrganizationId(null, { loggingOut: true });
}

/** The service forgets the session while the device goes on. */
async function tellService(): Promise<void> {
  const [token, uuid] = await Promise.all([getAuthToken(), getOktaAuthTokenUuid()]);
  if (!token) return;
  const headers = { authorization: `Bearer ${token}`, "x-oktaAuthToken-uuid": uuid };
  apiFetch("/auth/logout", { method: "POST", headers }).catch(() => {
    // `apiFetch` has started the maintenance check; the session ends here either way.
  });
}
