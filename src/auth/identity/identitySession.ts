import { AuthFlows } from "#/auth/shared/session/AuthFlows";
import { getEndpoints } from "#/config/endpoints";
import { env } from "#/config/environment";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getAuthFlow, getAuthToken, setAuthToken } from "#/data/storage/sessionValues";
import { makeDevLogger } from "#/outside/logger";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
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

/**
 * How long a request waits at most, in milliseconds. With the old token the service would refuse it, and the person would
 * have to sign in again. A later answer is still stored.
 */
const PATIENCE = 20_000;
/** The same for the first screen, which needs no token. */
const START_PATIENCE = 5000;

/** Only one at a time: a provider takes a refresh token that is used twice for a stolen one, and ends the session. */
let renewal: Promise<void> | undefined;

/** Runs before each request: renews the token of an identity provider's session if it has expired. Never fails. */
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
  // The service refuses the old token, and the person is asked to sign in again. Without a connection nobody could.
  if (!tokens) return;
  // Somebody may have signed out, or somebody else signed in, meanwhile: then the new tokens are of no use.
  if ((await getAuthToken()) === token) {
    await setAuthToken(tokens.accessToken);
    await storeOpenIdTokens(tokens);
  } else {
    await revokeOpenIdTokens(tokens);
  }
}

/** Runs at start-up and after the debug screen has switched servers. */
export async function initOkta(): Promise<void> {
  if (!env.oktaOidc.enabled) return;
  try {
    renewal = undefined;
    configureOpenId(getEndpoints().okta);
    await Promise.race([safeRenewToken(), timeoutPromise(START_PATIENCE)]);
  } catch (error) {
    logErrorAndGetMessage(error, "initOkta");
  }
}

/** Deletes the identity provider's tokens on the device, and revokes them if the provider can be reached. */
export async function safeOktaLogout(): Promise<void> {
  try {
    await forgetOpenIdTokens();
  } catch {
    // The person is signed out on this device either way.
  }
}
