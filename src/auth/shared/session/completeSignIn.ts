import { forgetHandledUsers } from "#/auth/shared/session/onceForEachUser";
import { waitForLogout } from "#/auth/shared/session/logout";
import { saveAuthUser } from "#/auth/shared/session/saveAuthUser";
import { startWorkstationInactivityTimer } from "#/auth/workstation/workstationInactivity";
import { ensureOrganizationId } from "#/data/graphql/client";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getAuthUserFromAuthResponse } from "#/data/storage/getAuthUserFromAuthResponse";
import {
  getAuthTokenOrganization,
  setAuthFlow,
  setAuthToken,
  setAuthUser,
  setOktaAuthTokenUuid,
} from "#/data/storage/sessionValues";
import { waitForAllTexts } from "#/i18n/i18n";
import { personalWork } from "#/offline/shared/personalWork";
import { setWorkstationModeIsActive } from "#/session/workstationMode";

interface Session {
  token: string;
  /** One of `AuthFlows`, or none. */
  flow?: string;
  uuid?: string | null;
}

/**
 * Signs in the person named in the service's answer; the caller then opens the next root. All session values are
 * written, also the empty ones, so that nothing of an earlier session stays.
 */
export async function completeSignIn(
  answer: AuthResponse,
  { token, flow, uuid }: Session = { token: answer.token.key },
): Promise<void> {
  await Promise.all([waitForLogout(), waitForAllTexts()]);
  forgetHandledUsers();
  // The last session may not have ended with a sign-out, and nothing of its person may go out with the new token.
  await setAuthUser(null);
  await personalWork.close({ isKept: true });
  await Promise.all([setAuthToken(token), setAuthFlow(flow), setOktaAuthTokenUuid(uuid ?? "")]);
  await ensureOrganizationId(answer.organization?.id ?? null);
  await personalWork.open(answer.user.id);
  const authUser = getAuthUserFromAuthResponse(answer);
  // Needs the token and the person's own client: it registers the device with the service.
  saveAuthUser(authUser);
  // `saveAuthUser` doesn't wait for this.
  await setAuthUser(authUser);
  // A shared device.
  if (await getAuthTokenOrganization()) {
    setWorkstationModeIsActive(true);
    startWorkstationInactivityTimer(answer.timeoutTime);
  }
}
