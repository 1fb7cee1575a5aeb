import { useState } from "react";
import { SignUpNameForm } from "#/auth/signUp/SignUpNameForm";
import { useInvitationSupportButton } from "#/auth/signUp/useInvitationSupportButton";
import { useTranslation } from "#/i18n/i18n";
import { getSignUpCredential } from "#/layouts/auth";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";

type Props = PropsOf<"auth.signup.name">;

export function SignUpNameContainer({ componentId, organizationName, organizationLogo }: Props) {
  const { t } = useTranslation();
  const [name, setName] = useState("");
  const [errorText, setErrorText] = useState("");
  const { submit } = useSubmission();
  useInvitationSupportButton(componentId, !!organizationName);

  async function goOn() {
    if (name.trim()) {
      await navigation.push(
        componentId,
        getSignUpCredential({ form: { name }, organizationName, organizationLogo }),
      );
    } else {
      setErrorText(t("errors.name"));
    }
  }

  return (
    <AutoFocusInputProvider componentId={componentId} autoFocus>
      {(inputRef) => (
        <SignUpNameForm
          name={name}
          errorText={errorText}
          inputRef={inputRef}
          organizationName={organizationName}
          organizationLogo={organizationLogo}
          onChangeName={(changed) => {
            setErrorText("");
            setName(changed);
          }}
          onSubmit={() => void submit(goOn)}
        />
      )}
    </AutoFocusInputProvider>
  );
}
