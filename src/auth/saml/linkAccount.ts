import { verifySaml } from "#/auth/saml/samlRequests";
import { AuthFlows } from "#/auth/shared/session/AuthFlows";
import { logout } from "#/auth/shared/session/logout";
import { SessionEnded } from "#/data/errors/errorKinds";
import { reconnectSubscriptions } from "#/data/graphql/client";
import { apiFetch } from "#/data/rest/apiFetch";
import { watchSession } from "#/data/session";
import { getAuthToken, setAuthFlow, setAuthToken, setOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { i18n } from "#/i18n/i18n";
import { revokeOpenIdTokens, signInWithBrowser, storeOpenIdTokens } from "#/platform/services/openId";

/**
 * Replaces the signed-in person's session with one from the identity provider. If this fails after the old session has
 * ended, the person is signed out.
 */
export async function linkAccount(idpId: string, userId: number): Promise<void> {
  const isSignedIn = watchSession();
  const tokens = await signInWithBrowser(idpId);
  let hasSession = true;
  try {
    // The provider's page may have been open for longer than a shared device waits.
    if (!isSignedIn()) throw new SessionEnded();
    const headers = { authorization: `Bearer ${await getAuthToken()}` };
    await apiFetch("/auth/logout", { method: "POST", headers });
    hasSession = false;
    // Checked before the token is used: on a shared device, somebody else may be signed in at the provider.
    const answer = await verifySaml(tokens.accessToken);
    if (answer.user?.id !== userId) throw new Error(i18n.t("account-settings::ssoOfAnotherPerson"));
    await storeOpenIdTokens(tokens);
    await Promise.all([
      setAuthToken(tokens.accessToken),
      setAuthFlow(AuthFlows.Saml),
      setOktaAuthTokenUuid(answer.authTokenUuid ?? ""),
    ]);
    await reconnectSubscriptions();
  } catch (error) {
    revokeOpenIdTokens(tokens).catch(() => {});
    if (!hasSession && isSignedIn()) await logout("linkAccount", { isAutomatic: true });
    throw error;
  }
}
