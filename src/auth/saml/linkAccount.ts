import { verifySaml } from "#/auth/saml/samlRequests";
import { AuthFlows } from "#/auth/shared/AuthFlows";
import { logout } from "#/auth/shared/logout";
import { reconnectSubscriptions } from "#/data/graphql/client";
import { apiFetch } from "#/data/rest/apiFetch";
import { getAuthToken, setAuthFlow, setAuthToken, setOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { i18n } from "#/i18n/i18n";
import { revokeOpenIdTokens, signInWithBrowser, storeOpenIdTokens } from "#/platform/services/openId";

/**
 * Goes on with a session of the identity provider in place of the person's own. Where that fails after their own has
 * ended, they are signed out.
 */
export async function linkAccount(idpId: string, userId: number): Promise<void> {
  const tokens = await signInWithBrowser(idpId);
  let hasSession = true;
  try {
    const headers = { authorization: `Bearer ${await getAuthToken()}` };
    await apiFetch("/auth/logout", { method: "POST", headers });
    hasSession = false;
    // Before any request goes out with it: on a device that others use, the provider may know somebody else.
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
    if (!hasSession) await logout("linkAccount", { isAutomatic: true });
    throw error;
  }
}
