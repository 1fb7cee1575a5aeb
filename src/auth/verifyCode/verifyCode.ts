import { apiFetch } from "#/data/rest/apiFetch";
import { localUniqueIdPromise } from "#/data/rest/localUniqueId";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { device } from "#/platform/device/device";

interface Request {
  code: string;
  credential: string;
  type: "PHONE_NUMBER" | "EMAIL";
}

/** Without the invitation that was followed: the service would accept it in the name of somebody who wasn't asked. */
export async function verifyCode(request: Request): Promise<AuthResponse> {
  const deviceId = await localUniqueIdPromise;
  return apiFetch<AuthResponse>("/code/verify", {
    method: "POST",
    data: { ...request, deviceId, deviceName: device.name },
  });
}
