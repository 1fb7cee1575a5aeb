import { apiFetch } from "#/data/rest/apiFetch";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getInviteLinkData } from "#/data/storage/appValues";
import { AdConversation } from "#/outside/AdConversation";
import { device } from "#/platform/device/device";

interface SignUpRequest {
  email?: string;
  /** Empty for none. */
  phoneNumber: string;
  firstName: string;
  lastName: string;
  /** Proof of the credential that a code has verified. */
  verifiedCredentials: string;
  /** The steps that may come next. */
  onboardingMethodWhitelist: string[];
}

/** Makes the account; the person isn't signed in yet. */
export async function signUp(request: SignUpRequest): Promise<AuthResponse> {
  const inviteLinkData = await getInviteLinkData();
  const answer = await apiFetch<AuthResponse>("/code/signup", {
    method: "POST",
    data: { ...request, inviteLinkToken: inviteLinkData?.token, deviceName: device.name },
  });
  void AdConversation.trackAdConversionAuthAction("CREATED_USER", { userId: answer.user?.id });
  return answer;
}
