import { useCredential } from "#/auth/shared/useCredential";
import { openAfterCodeRequest } from "#/auth/signIn/openAfterCodeRequest";
import { requestCode } from "#/auth/signIn/requestCode";
import { SignInForm } from "#/auth/signIn/SignInForm";
import { useContactSupportButton } from "#/auth/signIn/useContactSupportButton";
import { env } from "#/config/environment";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { CredentialType } from "#/layouts/props/auth";
import type { PropsOf } from "#/layouts/screens";
import { AdConversation } from "#/outside/AdConversation";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";

type Props = PropsOf<"auth.signin">;

export function SignInContainer({ componentId, type, credential: initialCredential }: Props) {
  const credential = useCredential({
    type: env.SMS.enabled ? type : CredentialType.EMAIL,
    credential: initialCredential,
  });
  const { submitting, submit } = useSubmission();
  useContactSupportButton(componentId);

  async function signIn() {
    if (!credential.check()) return;
    try {
      const answer = await requestCode({ credential: credential.fullCredential, isJoin: true });
      if (answer.type !== "SAML") void AdConversation.trackAdConversionAuthAction("ENTERED_CREDENTIAL");
      await openAfterCodeRequest(componentId, answer, { isJoin: true });
    } catch (error) {
      credential.setErrorText(logErrorAndGetMessage(error, "Auth::SignInContainer::Submit"));
    }
  }

  return (
    <AutoFocusInputProvider componentId={componentId} autoFocus>
      {(inputRef) => (
        <SignInForm
          componentId={componentId}
          credential={credential}
          inputRef={inputRef}
          submitting={submitting}
          onSubmit={() => void submit(signIn)}
        />
      )}
    </AutoFocusInputProvider>
  );
}
