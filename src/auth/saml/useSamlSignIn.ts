import { useEffect, useEffectEvent, useRef, useState } from "react";
import { joinSamlOrganizations, type PossibleOrganization, verifySaml } from "#/auth/saml/samlRequests";
import { openRootAfterSignIn } from "#/auth/shared/session/openRootAfterSignIn";
import { AuthFlows } from "#/auth/shared/session/AuthFlows";
import { completeSignIn } from "#/auth/shared/session/completeSignIn";
import { logout } from "#/auth/shared/session/logout";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { Analytics } from "#/outside/Analytics";
import { ensureError } from "#/outside/ensureError";
import { logger } from "#/outside/logger";
import { triggerHaptic } from "#/platform/device/haptics";
import {
  type OpenIdTokens,
  revokeOpenIdTokens,
  signInWithBrowser,
  storeOpenIdTokens,
} from "#/platform/services/openId";

/** How long the error stays before the sign-in starts over, in milliseconds. */
const TIME_TO_READ = 3000;

/**
 * Signs in at the organization's identity provider as soon as the screen opens. Nothing is stored until the service has
 * let the person in, so that giving up before that leaves nothing behind.
 */
export function useSamlSignIn(idpId: string) {
  const [errorText, setErrorText] = useState("");
  /** Null unless the person has to choose their first organization. */
  const [possibleOrganizations, setPossibleOrganizations] = useState<PossibleOrganization[] | null>(null);
  const isOpen = useRef(true);
  const unfinished = useRef<{ tokens: OpenIdTokens; uuid?: string | null }>(undefined);
  const failure = useRef<ReturnType<typeof setTimeout>>(undefined);

  function fail(text: string, source: string) {
    if (!isOpen.current) return;
    setErrorText(text);
    failure.current = setTimeout(() => void logout(source, { isAutomatic: true }), TIME_TO_READ);
  }

  async function enter(answer: AuthResponse) {
    const session = unfinished.current;
    if (!session) return;
    // From here on, leaving the screen must not revoke the tokens.
    unfinished.current = undefined;
    try {
      const { tokens, uuid } = session;
      await storeOpenIdTokens(tokens);
      await completeSignIn(answer, { token: tokens.accessToken, flow: AuthFlows.Saml, uuid });
      await openRootAfterSignIn(answer);
    } catch (error) {
      unfinished.current = session;
      throw error;
    }
  }

  async function verify(tokens: OpenIdTokens) {
    unfinished.current = { tokens };
    try {
      const answer = await verifySaml(tokens.accessToken);
      unfinished.current.uuid = answer.authTokenUuid;
      if (!isOpen.current) leave();
      else if (answer.step === "SIGNUP") setPossibleOrganizations(answer.possibleOrganizations ?? []);
      else await enter(answer);
    } catch (error) {
      const source = "signInWithBrowser::signInSuccess";
      fail(logErrorAndGetMessage(error, source), source);
    }
  }

  function refuse(error: unknown) {
    logger.error(error, { from: "signInWithBrowser::onError" });
    fail(ensureError(error).message || "Unexpected error", "signInWithBrowser::onError");
  }

  function leave() {
    isOpen.current = false;
    clearTimeout(failure.current);
    if (unfinished.current) revokeOpenIdTokens(unfinished.current.tokens).catch(() => {});
    unfinished.current = undefined;
  }

  const onSignedIn = useEffectEvent(verify);
  const onRefused = useEffectEvent(refuse);
  const onLeft = useEffectEvent(leave);
  useEffect(() => {
    isOpen.current = true;
    signInWithBrowser(idpId).then(onSignedIn, onRefused);
    return () => onLeft();
  }, [idpId]);

  async function join(organizations: readonly PossibleOrganization[]) {
    if (!unfinished.current) return;
    setErrorText("");
    try {
      await enter(await joinSamlOrganizations(unfinished.current.tokens.accessToken, organizations));
    } catch (error) {
      triggerHaptic("notificationError");
      Analytics.trackMutation("auth.saml.chooseOrg.failed");
      setErrorText(logErrorAndGetMessage(error, "Auth::Saml::ChooseOrg::Submit"));
    }
  }

  return { errorText, possibleOrganizations, join };
}
