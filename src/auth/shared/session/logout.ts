import { safeOktaLogout } from "#/auth/identity/identitySession";
import { forgetHandledUsers } from "#/auth/shared/session/onceForEachUser";
import { AuthFlows } from "#/auth/shared/session/AuthFlows";
import { stopWorkstationInactivityTimer } from "#/auth/workstation/workstationInactivity";
import type { LogoutOptions } from "#/data/appActions";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { ensureOrganizationId } from "#/data/graphql/client";
import { waitForChanges } from "#/data/graphql/runSingleMutation";
import { apiFetch } from "#/data/rest/apiFetch";
import { endSession, hasSessionExpired } from "#/data/session";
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
import { getZLNetworkState } from "#/data/useZLNetworkState";
import { changeOfflineModeState, isOffline } from "#/data/store/offlineSettings";
import { showToast } from "#/data/store/toast";
import { store } from "#/data/store/store";
import { setLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { setTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { getAuthRoot } from "#/layouts/auth";
import { setAuthRoot, setWorkstationModeRoot } from "#/layouts/roots";
import { personalWork } from "#/offline/shared/personalWork";
import { unsentWork } from "#/offline/shared/unsentWork";
import { Analytics } from "#/outside/Analytics";
import { DeepLinkService } from "#/outside/DeepLinkService";
import { logger } from "#/outside/logger";
import { clearPushNotifications, PushNotifications } from "#/outside/PushNotifications";
import { SupportChat } from "#/outside/SupportChat";
import { forgetGplImport } from "#/procedures/shared/checkForGplProcedureUid";
import { dismissAlerts, showAlert } from "#/platform/controls/showAlert";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { isWorkstationModeActive } from "#/session/workstationMode";
import { waitForUploads } from "#/ui/attachments/uploading/uploads";

/** How long a sign-out waits for the answers to what was changed just before, in milliseconds. */
const PATIENCE = 5000;
/** After so long, in milliseconds, people would wonder whether their tap has counted. */
const NOTICEABLE = 300;

let running: Promise<void> | undefined;
let question: Promise<{ isKept: boolean } | null> | undefined;

/** A sign-in waits for this: the last steps of a sign-out would undo it. */
export const waitForLogout = (): Promise<void> => running ?? Promise.resolve();

/**
 * Ends the session on this device and opens the sign-in, or the workstation's list of people. Asks first unless it
 * `isAutomatic`: without a connection, nobody could sign in again. Never fails, and also resolves if the person chooses to
 * stay. `source` names the caller in reports.
 */
export async function logout(source: string, { isAutomatic = false }: LogoutOptions = {}): Promise<void> {
  let isKept = true;
  if (!isAutomatic && !running) {
    question ??= askToSignOut(source).finally(() => {
      question = undefined;
    });
    const answer = await question;
    if (!answer) return;
    isKept = answer.isKept || hasSessionExpired();
  }
  running ??= signOut(source, isKept).finally(() => {
    running = undefined;
  });
  await running;
}

/** On a slow line the last tap before the sign-out would otherwise reach the service without a valid token. */
async function isInTime(arrival: Promise<boolean>): Promise<boolean> {
  const notice = setTimeout(() => store.dispatch(showToast({ message: i18n.t("saving") })), NOTICEABLE);
  const haveArrived = await Promise.race([arrival, timeoutPromise(PATIENCE).then(() => false)]);
  clearTimeout(notice);
  return haveArrived;
}

/** Resolves whether unsent work is kept for the person, or null if they stay. */
async function askToSignOut(source: string): Promise<{ isKept: boolean } | null> {
  // On a shared device it waits for the person. The next one would find the question, and themselves in this session.
  const isKept = isWorkstationModeActive();
  const arrival = waitForChanges({ uploads: isKept ? waitForUploads() : undefined });
  const hasArrived = await isInTime(arrival);
  // Nothing can be sent: it is kept. Perhaps only the last change has shown that.
  if (hasSessionExpired()) return { isKept: true };
  const hasWork =
    !hasArrived || (await unsentWork.exists().catch((error) => logErrorAndGetMessage(error, source)));
  const couldComeBack = getZLNetworkState().isInternetReachable !== false;
  if (isKept && hasArrived && couldComeBack) return { isKept: !!hasWork };
  const question = i18n.t("users-profile::alerts.signOutQuestion");
  const loss = i18n.t(`users-profile::alerts.${isKept ? "signOutLastChange" : "signOutUnsentWork"}`);
  return new Promise((resolve) => {
    // Whoever has walked away won't answer.
    if (isKept && !hasArrived) void arrival.then((isDone) => isDone && resolve({ isKept }));
    showAlert(hasWork ? question : "", hasWork ? loss : question, [
      { text: i18n.t("actions.cancel"), style: "cancel", onPress: () => resolve(null) },
      {
        text: i18n.t("users-profile::alerts.signOutConfirm"),
        style: "destructive",
        onPress: () => resolve({ isKept }),
      },
    ]);
  });
}

/** The next person on a shared device goes on with the work: what was done offline must not wait until this one is back. */
async function handOver(): Promise<boolean> {
  const wasOffline = isOffline(store.getState());
  store.dispatch(changeOfflineModeState(false));
  await (await import("#/offline/shared/sendOfflineWork")).sendOfflineWork();
  // Comments that were written offline leave only now. What hangs has been waited for.
  return !wasOffline || waitForChanges();
}

async function signOut(source: string, isKept: boolean): Promise<void> {
  const report = (error: unknown) => void logErrorAndGetMessage(error, source);

  stopWorkstationInactivityTimer();
  if (isWorkstationModeActive()) await isInTime(handOver()).catch(report);
  await tellService().catch(report);
  await personalWork.close({ isKept });
  await setAuthToken(null);
  await setAuthUser(null);
  await setOktaAuthTokenUuid("").catch(report);

  void DeepLinkService.logout();
  Analytics.reset();
  logger.setUser(null);
  void SupportChat.setUser(null);
  void PushNotifications.setUser(null);
  await setPreviousTabId(null);

  // A flow that can't be read counts as none: the person must reach the sign-in all the same.
  const flow = await getAuthFlow().catch(report);
  if (flow === AuthFlows.Saml) void safeOktaLogout();
  await setAuthFlow(null).catch(report);
  // Links that the person has followed aren't the next one's.
  await Promise.all([removeInviteLinkData(), forgetGplImport()]);

  const isSharedDevice = await getAuthTokenOrganization();
  // Again: the last screens were still asking. Those that open now must get their answers.
  endSession();
  if (isSharedDevice) await setWorkstationModeRoot();
  else await setAuthRoot(getAuthRoot("AUTH_CAROUSEL"));

  // Only once the last screens are gone: until then they may store the signed-in user again.
  forgetHandledUsers();
  await setAuthUser(null);
  // Otherwise the next person could answer them. Sheets have closed with their screens, and late answers tell nothing
  // from now on.
  dismissAlerts();
  setLabels(null);
  setTitlePlaceholders(null);
  clearPushNotifications();
  await ensureOrganizationId(null);
}

/** Sends the sign-out without waiting for its answer. */
async function tellService(): Promise<void> {
  const [token, uuid] = await Promise.all([getAuthToken(), getOktaAuthTokenUuid()]);
  if (!token) return;
  const headers = { authorization: `Bearer ${token}`, "x-oktaAuthToken-uuid": uuid };
  apiFetch("/auth/logout", { method: "POST", headers }).catch(() => {
    // `apiFetch` has started the maintenance check; the session ends here either way.
  });
}
