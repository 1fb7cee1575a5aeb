import { apiFetch } from "#/data/rest/apiFetch";
import { localUniqueIdPromise } from "#/data/rest/localUniqueId";

/** The service's answer to a request for a one-time code. */
export interface SignInCodeResponse {
  /** "SAML": no code was sent, the person signs in with their organization's identity provider. */
  type: "SAML" | "PHONE_NUMBER" | "EMAIL";
  /** As the service has stored it. */
  credential: string;
  /** The identity provider; only with "SAML". */
  idpId?: string;
  /** 6 if absent. */
  codeLength?: number;
  /** Absent for an unknown person. */
  user?: { firstName?: string | null } | null;
}

interface Request {
  credential: string;
  deviceName?: string;
  /** Whether the person came to sign in, not to sign up. */
  isJoin?: boolean;
}

export async function requestCode(request: Request): Promise<SignInCodeResponse> {
  const deviceId = await localUniqueIdPromise;
  return apiFetch<SignInCodeResponse>("/code/signin", { method: "POST", data: { ...request, deviceId } });
}
