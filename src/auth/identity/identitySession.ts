import { AuthFlows } from "#/auth/shared/AuthFlows";
import { getEndpoints } from "#/config/endpoints";
import { env } from "#/config/environment";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getAuthFlow, getAuthToken, setAuthToken } from "#/data/storage/sessionValues";
import { makeDevLogger } from "#/outside/logger";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";
import {
  configureOpenId,
  forgetOpenIdTokens,
  getOpenIdAccessToken,
  refreshOpenIdTokens,
  revokeOpenIdTokens,
  storeOpenIdTokens,
} from "#/platform/services/openId";

const log = makeDevLogger("Okta");

/** In milliseconds. The first screen and every request wait this long at most; a later answer is still stored. */
const PATIENCE = 5000;

/** One at a time: a provider takes the second use of a refresh token for theft, and ends the session. */
let renewal: Promise<void> | undefined;

/** Before each request: a session of an identity provider gets a new token when its own has expired. Never fails. */
export async function safeRenewToken(): Promise<void> {
  renewal ??= startRenewal();
  await withTimeLimit(renewal, PATIENCE).catch(() => {});
}

function startRenewal(): Promise<void> {
  const started = withTimeLimit(renewToken())
    .catch((error) => void logErrorAndGetMessage(error, "renewOktaToken"))
    .finally(() => {
      if (renewal === started) renewal = undefined;
    });
  return started;
}

async function renewToken(): Promise<void> {
  if ((await getAuthFlow()) !== AuthFlows.Saml) return;
  const valid = await getOpenIdAccessToken().catch(() => null);
  if (valid) {
    log("No need to refresh okta tokens");
    return;
  }
  const token = await getAuthToken();
  if (!token) return;
  log("Assuming we have refresh token. Attempting to refresh okta tokens");
  const tokens = await refreshOpenIdTokens();
  // Whoever has signed out meanwhile stays so, and the next person keeps their own session.
  if ((await getAuthToken()) === token) {
    await setAuthToken(tokens?.accessToken);
    if (tokens) await storeOpenIdTokens(tokens);
  } else if (tokens) {
    await revokeOpenIdTokens(tokens);
  }
}

/** At start-up and after a switch of servers. */
export async function initOkta(): Promise<void> {
  if (!env.oktaOidc.enabled) return;
  try {
    renewal = undefined;
    configureOpenId(getEndpoints().okta);
    await safeRenewToken();
  } catch (error) {
    logErrorAndGetMessage(error, "initOkta");
  }
}

/** Forgets what the provider gave, here always and there if it can be reached. */
export async function safeOktaLogout(): Promise<void> {
  try {
    await forgetOpenIdTokens();
  } catch {
    // The person is signed out on this device either way.
  }
}
