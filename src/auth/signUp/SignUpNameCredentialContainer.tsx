import { useState } from "react";
import { codeCredentialType, useCredential } from "#/auth/shared/useCredential";
import { requestSignUpCode } from "#/auth/signUp/requestSignUpCode";
import { SignUpNameCredentialForm } from "#/auth/signUp/SignUpNameCredentialForm";
import { useInvitationSupportButton } from "#/auth/signUp/useInvitationSupportButton";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { useTranslation } from "#/i18n/i18n";
import { getVerifyCodeV2 } from "#/layouts/auth";
import { CredentialType } from "#/layouts/props/auth";
import type { PropsOf } from "#/layouts/screens";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";

const NO_ERRORS = { name: "", credential: "" };

export function SignUpNameCredentialContainer({
  componentId,
  form = { name: "", credential: "" },
  organizationName,
  organizationLogo,
}: PropsOf<"auth.signup.namecredential">) {
  const { t } = useTranslation();
  const [name, setName] = useState(form.name);
  const credential = useCredential({
    type: form.credential && !form.credential.includes("@") ? codeCredentialType : CredentialType.EMAIL,
    credential: form.credential,
  });
  // Both stay on screen until the next try, also while the person is typing.
  const [errors, setErrors] = useState(NO_ERRORS);
  const { submitting, submit } = useSubmission();
  useInvitationSupportButton(componentId, !!organizationName);

  async function signUp() {
    const found = { name: name.trim() ? "" : t("errors.name"), credential: credential.getErrorText() };
    setErrors(found);
    if (found.name || found.credential) return;
    try {
      await requestSignUpCode(componentId, { name, credential: credential.fullCredential }, getVerifyCodeV2);
    } catch (error) {
      const text = logErrorAndGetMessage(error, "Auth::SignUpNameCredentialContainer::Submit");
      setErrors({ name: text, credential: text });
    }
  }

  return (
    <AutoFocusInputProvider componentId={componentId} autoFocus>
      {(inputRef) => (
        <SignUpNameCredentialForm
          componentId={componentId}
          name={name}
          nameError={errors.name}
          credential={{
            ...credential,
            errorText: errors.credential,
            switchType() {
              credential.switchType();
              setErrors(NO_ERRORS);
            },
          }}
          inputRef={inputRef}
          organizationName={organizationName}
          organizationLogo={organizationLogo}
          submitting={submitting}
          onChangeName={setName}
          onSubmit={() => void submit(signUp)}
        />
      )}
    </AutoFocusInputProvider>
  );
}
