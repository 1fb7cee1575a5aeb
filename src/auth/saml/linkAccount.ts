import { verifySaml } from "#/auth/saml/samlRequests";
import { AuthFlows } from "#/auth/shared/AuthFlows";
import { logout } from "#/auth/shared/logout";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { apiFetch } from "#/data/rest/apiFetch";
import { getAuthToken, setAuthFlow, setAuthToken, setOktaAuthTokenUuid } from "#/data/storage/sessionValues";
import { i18n } from "#/i18n/i18n";
import { revokeOpenIdTokens, signInWithBrowser, storeOpenIdTokens } from "#/platform/services/openId";

/**
 * Goes on with a session of the identity provider in place of the person's own. False where the provider knows
 * somebody else: a device that others use may still have them signed in there.
 */
export async function linkAccount(idpId: string, userId: number): Promise<boolean> {
  const tokens = await signInWithBrowser(idpId);
  const answer = await verifySaml(tokens.accessToken);
  if (answer.user?.id !== userId) {
    revokeOpenIdTokens(tokens).catch(() => {});
    await logout("linkAccount", { isAutomatic: true });
    showErrorAlert(i18n.t("account-settings::ssoOfAnotherPerson"));
    return false;
  }
  const headers = { authorization: `Bearer ${await getAuthToken()}` };
  await apiFetch("/auth/logout", { method: "POST", headers });
  await storeOpenIdTokens(tokens);
  await Promise.all([
    setAuthToken(tokens.accessToken),
    setAuthFlow(AuthFlows.Saml),
    setOktaAuthTokenUuid(answer.authTokenUuid ?? ""),
  ]);
  return true;
}
