import { saveAuthUser } from "#/auth/session/saveAuthUser";
import { waitForLogout } from "#/auth/shared/logout";
import { ensureOrganizationId } from "#/data/graphql/client";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getAuthUserFromAuthResponse } from "#/data/storage/getAuthUserFromAuthResponse";
import { setAuthToken } from "#/data/storage/sessionValues";

/** Makes the person of a sign-in's answer the signed-in user. The next root is the caller's choice. */
export async function completeSignIn(answer: AuthResponse): Promise<void> {
  await waitForLogout();
  const enterOrganization = async () => {
    await setAuthToken(answer.token.key);
    await ensureOrganizationId(answer.organization?.id ?? null, {
      reconnectEvenIfSame: true,
      forceRedirect: true,
    });
  };
  const enter = enterOrganization();
  saveAuthUser(getAuthUserFromAuthResponse(answer));
  await enter;
}
