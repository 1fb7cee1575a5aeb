import { Keyboard } from "react-native";
import { openRootAfterSignUp } from "#/auth/shared/session/openRootAfterSignIn";
import { completeSignIn } from "#/auth/shared/session/completeSignIn";
import { useContactSupportButton } from "#/auth/signIn/useContactSupportButton";
import { signUp } from "#/auth/signUp/signUp";
import { AuthVerifyCodeForm } from "#/auth/verifyCode/AuthVerifyCodeForm";
import { useVerifyCode } from "#/auth/verifyCode/useVerifyCode";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { useOnboardingState } from "#/data/store/onboarding";
import type { PropsOf } from "#/layouts/screens";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { useHasLeft } from "#/ui/hooks/useHasLeft";

/** In milliseconds: time to see the check mark. */
const PAUSE = 1000;

/** The code screen of the short sign-up. It creates the account at once, since nothing more has to be asked. */
export function AuthVerifyCodeContainer(props: PropsOf<"auth.verifycodev2">) {
  const { componentId, credential, type, tempUser } = props;
  const { updateOnboardingState } = useOnboardingState();
  const hasLeft = useHasLeft();
  useContactSupportButton(componentId);

  async function createAccount(verifiedCredentials: string): Promise<void> {
    Keyboard.dismiss();
    const contact = credential.includes("@")
      ? { email: credential, phoneNumber: "" }
      : { phoneNumber: credential };
    try {
      const [answer] = await Promise.all([
        signUp({
          ...contact,
          firstName: tempUser?.firstName ?? "",
          lastName: tempUser?.lastName ?? "",
          onboardingMethodWhitelist: ["CREATOR_EMAIL_SHORT_FLOW"],
          verifiedCredentials,
        }),
        timeoutPromise(PAUSE),
      ]);
      if (hasLeft()) return;
      await completeSignIn(answer);
      // After the sign-in, which empties the store.
      updateOnboardingState({ shouldShowEmailRegistrationFlow: true });
      await timeoutPromise(PAUSE);
      await openRootAfterSignUp(answer);
    } catch (error) {
      showErrorAlert(logErrorAndGetMessage(error, "Auth::AuthVerifyCodeContainer::Submit"));
    }
  }

  const { setCode, submit, resend, ...state } = useVerifyCode(props, {
    minimumDuration: 0,
    pauseBeforeOnboarding: PAUSE,
    onSignUp: createAccount,
  });
  return (
    <AuthVerifyCodeForm
      {...state}
      credential={credential}
      credentialType={type}
      percentageComplete={40}
      onChangeCode={setCode}
      onResend={resend}
      onSubmit={(code) => void submit(code)}
    />
  );
}
