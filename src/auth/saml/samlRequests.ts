import { apiFetch } from "#/data/rest/apiFetch";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getAuthToken, getOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { device } from "#/platform/device/device";

export type PossibleOrganization = NonNullable<AuthResponse["possibleOrganizations"]>[number];

/** Who the identity provider's token belongs to. With the step "SIGNUP" the answer has no `user`: they are new. */
export const verifySaml = (token: string): Promise<AuthResponse> =>
  apiFetch("/saml/verify", { method: "POST", data: { token, deviceName: device.name } });

export const joinSamlOrganizations = (
  token: string | null,
  organizationsToJoin: readonly PossibleOrganization[],
): Promise<AuthResponse> =>
  apiFetch("/saml/joinorgs", { method: "POST", data: { token, organizationsToJoin } });

/** The organizations of the signed-in person's identity provider that they haven't joined. */
export async function getSamlOrganizations(): Promise<PossibleOrganization[]> {
  const [token, uuid] = await Promise.all([getAuthToken(), getOktaAuthTokenUuid()]);
  const { possibleOrganizations } = await apiFetch<Pick<AuthResponse, "possibleOrganizations">>(
    "/saml/getorgs",
    {
      method: "POST",
      data: { token, excludeCurrent: true },
      headers: { "x-oktaAuthToken-uuid": uuid },
    },
  );
  return possibleOrganizations ?? [];
}
