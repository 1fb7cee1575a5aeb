import { apiFetch } from "#/data/rest/apiFetch";
import { IInviteLinkType } from "#/data/schema.generated";
import { getInviteLinkData, removeInviteLinkData } from "#/data/storage/appValues";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { AdConversation } from "#/outside/AdConversation";
import { device } from "#/platform/device/device";

interface SignUpRequest {
  email?: string;
  /** Empty if there is none. */
  phoneNumber: string;
  firstName: string;
  lastName: string;
  /** Proves that the person has entered the code sent to the credential. */
  verifiedCredentials: string;
  /** The onboarding steps that this app can show next. */
  onboardingMethodWhitelist: string[];
}

/**
 * Creates the account, without signing the person in yet. `isInvited` if they came through screens that name the
 * organization of their invitation: the account then belongs to it. Anybody else is asked after the sign-in.
 */
export async function signUp(request: SignUpRequest, { isInvited = true } = {}): Promise<AuthResponse> {
  const inviteLinkData = isInvited ? await getInviteLinkData() : undefined;
  const answer = await apiFetch<AuthResponse>("/code/signup", {
    method: "POST",
    data: { ...request, inviteLinkToken: inviteLinkData?.token, deviceName: device.name },
  });
  // One to a work order is still needed: the person is asked whether they take it. One that has led nowhere, too: they
  // are told.
  if (answer.organization && inviteLinkData?.type === IInviteLinkType.OrganizationInviteLink)
    await removeInviteLinkData();
  void AdConversation.trackAdConversionAuthAction("CREATED_USER", { userId: answer.user?.id });
  return answer;
}
