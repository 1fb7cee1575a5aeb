import { useCredential } from "#/auth/shared/useCredential";
import { useInviteLinkData } from "#/auth/shared/useInviteLinkData";
import { useContactSupportButton } from "#/auth/signIn/useContactSupportButton";
import { requestSignUpCode } from "#/auth/signUp/requestSignUpCode";
import { SignUpCredentialForm } from "#/auth/signUp/SignUpCredentialForm";
import { env } from "#/config/environment";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { splitFullName } from "#/i18n/names";
import { getVerifyCode } from "#/layouts/auth";
import type { PropsOf } from "#/layouts/screens";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";

type Props = PropsOf<"auth.signup.credential">;

export function SignUpCredentialContainer({ componentId, form, organizationName, organizationLogo }: Props) {
  const credential = useCredential();
  const inviteLinkData = useInviteLinkData();
  const { submitting, submit } = useSubmission();
  useContactSupportButton(componentId);

  async function signUp() {
    if (!credential.check()) return;
    try {
      const newPerson = { name: form.name, credential: credential.fullCredential };
      await requestSignUpCode(componentId, newPerson, getVerifyCode);
    } catch (error) {
      credential.setErrorText(logErrorAndGetMessage(error, "Auth::SignUpCredentialContainer::Submit"));
    }
  }

  return (
    <AutoFocusInputProvider componentId={componentId} autoFocus>
      {(inputRef) => (
        <SignUpCredentialForm
          componentId={componentId}
          credential={credential}
          // An organization may have invited the person by e-mail address only.
          canSwitchType={env.SMS.enabled && !!inviteLinkData}
          firstName={splitFullName(form.name).firstName}
          inputRef={inputRef}
          organizationName={organizationName}
          organizationLogo={organizationLogo}
          submitting={submitting}
          onSubmit={() => void submit(signUp)}
        />
      )}
    </AutoFocusInputProvider>
  );
}
