import { useRef, useState } from "react";
import { requestCode } from "#/auth/signIn/requestCode";
import { SignInForm } from "#/auth/signIn/SignInForm";
import { useCredential } from "#/auth/signIn/useCredential";
import { useContactSupportButton } from "#/auth/shared/useContactSupportButton";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getSamlSignIn, getVerifyCode } from "#/layouts/auth";
import type { ScreenProps } from "#/layouts/screens";
import { AdConversation } from "#/outside/AdConversation";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";

type Props = ScreenProps["auth.signin"] & ComponentProps;

export function SignInContainer({ componentId, type, credential: initialCredential }: Props) {
  const credential = useCredential({ type, credential: initialCredential });
  const [submitting, setSubmitting] = useState(false);
  // Set before the next frame: a second tap comes sooner.
  const isSubmitting = useRef(false);
  useContactSupportButton(componentId);

  async function submit() {
    if (isSubmitting.current || !credential.check()) return;
    isSubmitting.current = true;
    setSubmitting(true);
    try {
      const answer = await requestCode({ credential: credential.fullCredential, isJoin: true });
      if (answer.type === "SAML") {
        await navigation.push(
          componentId,
          getSamlSignIn({ credential: answer.credential, idpId: answer.idpId ?? "" }),
        );
        return;
      }
      void AdConversation.trackAdConversionAuthAction("ENTERED_CREDENTIAL");
      const { type: codeType, codeLength, credential: sentTo, user } = answer;
      await navigation.push(
        componentId,
        getVerifyCode({ credential: sentTo, type: codeType, codeLength, user, isJoin: true }),
      );
    } catch (error) {
      credential.setErrorText(logErrorAndGetMessage(error, "Auth::SignInContainer::Submit"));
    } finally {
      isSubmitting.current = false;
      setSubmitting(false);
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
          onSubmit={() => void submit()}
        />
      )}
    </AutoFocusInputProvider>
  );
}
