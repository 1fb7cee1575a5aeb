import { saveAuthUser } from "#/auth/shared/saveAuthUser";
import { waitForLogout } from "#/auth/shared/logout";
import { clearForNextPerson } from "#/auth/shared/storedWork";
import { startWorkstationInactivityTimer } from "#/auth/workstation/workstationInactivity";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { ensureOrganizationId } from "#/data/graphql/client";
import { IInviteLinkType } from "#/data/schema.generated";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getInviteLinkData, removeInviteLinkData } from "#/data/storage/appValues";
import { getAuthUserFromAuthResponse } from "#/data/storage/getAuthUserFromAuthResponse";
import {
  getAuthTokenOrganization,
  setAuthFlow,
  setAuthToken,
  setAuthUser,
  setOktaAuthTokenUuid,
} from "#/data/storage/sessionValues";
import { waitForAllTexts } from "#/i18n/i18n";
import { unsentWork } from "#/offline/shared/unsentWork";
import { setWorkstationModeIsActive } from "#/session/workstationMode";

interface Session {
  token: string;
  /** One of `AuthFlows`, or none. */
  flow?: string;
  uuid?: string | null;
}

/**
 * Makes the person of a sign-in's answer the signed-in user. The next root is the caller's choice. Each way of signing
 * in stores all of its session, so that nothing of an earlier one stays.
 */
export async function completeSignIn(
  answer: AuthResponse,
  { token, flow, uuid }: Session = { token: answer.token.key },
): Promise<void> {
  await Promise.all([waitForLogout(), waitForAllTexts()]);
  await clearForNextPerson(answer.user.id);
  await Promise.all([setAuthToken(token), setAuthFlow(flow), setOktaAuthTokenUuid(uuid ?? "")]);
  // Only now: it makes the device known to the service, which asks who is there.
  const authUser = getAuthUserFromAuthResponse(answer);
  saveAuthUser(authUser);
  // What comes back must have its owner on the device first.
  await setAuthUser(authUser);
  await unsentWork
    .restoreFor(answer.user.id)
    .catch((error) => void logErrorAndGetMessage(error, "Offline:restore"));
  // Also for who came by a link, and not with a PIN.
  if (await getAuthTokenOrganization()) {
    setWorkstationModeIsActive(true);
    startWorkstationInactivityTimer(answer.timeoutTime);
  }
  await ensureOrganizationId(answer.organization?.id ?? null, {
    reconnectEvenIfSame: true,
    forceRedirect: true,
  });
}

/** Whoever has signed in with an invitation to an organization has joined it. */
export async function forgetOrganizationInvitation(): Promise<void> {
  const inviteLinkData = await getInviteLinkData();
  if (inviteLinkData?.type === IInviteLinkType.OrganizationInviteLink) await removeInviteLinkData();
}
