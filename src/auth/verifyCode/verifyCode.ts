import { apiFetch } from "#/data/rest/apiFetch";
import { localUniqueIdPromise } from "#/data/rest/localUniqueId";
import { getInviteLinkData } from "#/data/storage/appValues";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { device } from "#/platform/device/device";

interface Request {
  code: string;
  credential: string;
  type: "PHONE_NUMBER" | "EMAIL";
}

export async function verifyCode(request: Request): Promise<AuthResponse> {
  const [inviteLink, deviceId] = await Promise.all([getInviteLinkData(), localUniqueIdPromise]);
  return apiFetch<AuthResponse>("/code/verify", {
    method: "POST",
    data: { ...request, deviceId, deviceName: device.name, inviteLinkToken: inviteLink?.token },
  });
}
