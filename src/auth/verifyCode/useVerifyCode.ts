import { useEffect, useRef, useState } from "react";
import { completeSignIn } from "#/auth/shared/session/completeSignIn";
import { openRootAfterSignIn } from "#/auth/shared/session/openRootAfterSignIn";
import { requestCode } from "#/auth/signIn/requestCode";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { apiFetch } from "#/data/rest/apiFetch";
import { localUniqueIdPromise } from "#/data/rest/localUniqueId";
import type { AuthResponse } from "#/data/storage/AuthUser";
import { getSamlSignIn } from "#/layouts/auth";
import type { PropsOf } from "#/layouts/screens";
import { AdConversation } from "#/outside/AdConversation";
import { Analytics } from "#/outside/Analytics";
import { SupportChat } from "#/outside/SupportChat";
import { device } from "#/platform/device/device";
import { triggerHaptic } from "#/platform/device/haptics";
import { navigation } from "#/platform/navigation/navigation";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { useHasLeft } from "#/ui/hooks/useHasLeft";

const DEFAULT_CODE_LENGTH = 6;

interface Options {
  /**
   * Goes on with somebody who has no account yet. The argument proves that the credential was verified. Whoever is still
   * here afterwards, or comes back, may try again.
   */
  onSignUp: (verifiedCredentials: string) => Promise<void>;
  /** How long a check takes at least, in milliseconds, so that the loader doesn't just flash. */
  minimumDuration: number;
  /** How much longer the check mark stays if an onboarding flow comes next, in milliseconds. */
  pauseBeforeOnboarding?: number;
}

/** What both code screens share: checking the code, signing the person in and sending another code. */
export function useVerifyCode(
  { componentId, credential, type, codeLength: firstLength, isJoin, user, code: initialCode = "" }: Props,
  { onSignUp, minimumDuration, pauseBeforeOnboarding = 0 }: Options,
) {
  const [code, setCode] = useState(initialCode);
  const [codeLength, setCodeLength] = useState(firstLength ?? DEFAULT_CODE_LENGTH);
  const [errorText, setErrorText] = useState("");
  const [valid, setValid] = useState(false);
  const [submitting, setSubmitting] = useState(false);
  // The state changes too late to stop a second tap within the same frame.
  const isBusy = useRef(false);
  const hasLeft = useHasLeft();

  const markBusy = (value: boolean) => {
    isBusy.current = value;
    setSubmitting(value);
  };

  useEffect(() => {
    const firstName = user?.firstName ?? undefined;
    void SupportChat.setAnonymousUserInformation(
      type === "PHONE_NUMBER" ? { phoneNumber: credential, firstName } : { email: credential, firstName },
    );
  }, [credential, type, user]);

  async function submit(entered: string) {
    if (isBusy.current) return;
    markBusy(true);
    Analytics.trackMutation("auth.signincode.enter", { type });
    try {
      const [answer] = await Promise.all([
        verifyCode({ code: entered, credential, type }),
        timeoutPromise(minimumDuration),
      ]);
      const { step } = answer;
      Analytics.trackMutation("auth.signincode.success", { type, step });
      setErrorText("");
      setValid(true);
      triggerHaptic("notificationSuccess");
      await timeoutPromise(1000);
      if (hasLeft()) return;

      const isNew = step === "SIGNUP";
      void AdConversation.trackAdConversionAuthAction(
        "ENTERED_CODE",
        isNew ? {} : { userId: answer.user.id },
      );
      if (isNew) {
        await onSignUp(answer.token.key);
        setValid(false);
        markBusy(false);
      } else {
        await completeSignIn(answer);
        if (step !== "AUTH") await timeoutPromise(pauseBeforeOnboarding);
        await openRootAfterSignIn(answer);
      }
    } catch (error) {
      triggerHaptic("notificationError");
      Analytics.trackMutation("auth.signincode.failed", { type });
      setValid(false);
      setErrorText(logErrorAndGetMessage(error, "Auth::VerifyCodeContainer::Submit"));
      markBusy(false);
    }
  }

  async function resend(): Promise<boolean> {
    if (isBusy.current) return false;
    markBusy(true);
    setErrorText("");
    Analytics.trackMutation("auth.signincode.resend", { type });
    try {
      const answer = await requestCode({ credential, deviceName: device.name, isJoin });
      if (answer.type === "SAML") {
        const { credential: knownAs, idpId = "" } = answer;
        await navigation.push(componentId, getSamlSignIn({ credential: knownAs, idpId }));
      } else {
        setCode("");
        setCodeLength(answer.codeLength ?? DEFAULT_CODE_LENGTH);
      }
      return true;
    } catch (error) {
      setErrorText(logErrorAndGetMessage(error, componentId));
      return false;
    } finally {
      markBusy(false);
    }
  }

  return { code, setCode, codeLength, errorText, valid, submitting, submit, resend };
}

type Props = PropsOf<"auth.verifycode">;

interface Request {
  code: string;
  credential: string;
  type: "PHONE_NUMBER" | "EMAIL";
}

/** Without the invitation that was followed: the service would accept it in the name of somebody who wasn't asked. */
async function verifyCode(request: Request): Promise<AuthResponse> {
  const deviceId = await localUniqueIdPromise;
  return apiFetch<AuthResponse>("/code/verify", {
    method: "POST",
    data: { ...request, deviceId, deviceName: device.name },
  });
}
