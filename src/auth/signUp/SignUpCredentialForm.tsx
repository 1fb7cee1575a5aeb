import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import type { Credential } from "#/auth/shared/useCredential";
import { CredentialInput } from "#/auth/signIn/CredentialInput";
import { CredentialTypeLink } from "#/auth/signIn/CredentialTypeLink";
import { CredentialExplanation } from "#/auth/signUp/CredentialExplanation";
import { SignUpHeader } from "#/auth/signUp/SignUpHeader";
import { useTranslation } from "#/i18n/i18n";
import { CredentialType } from "#/layouts/props/auth";

interface Props {
  componentId: string;
  credential: Credential;
  canSwitchType: boolean;
  firstName: string;
  inputRef: RefObject<TextInput | null>;
  organizationName?: string;
  organizationLogo?: string;
  submitting: boolean;
  onSubmit: () => void;
}

export function SignUpCredentialForm({
  componentId,
  credential,
  canSwitchType,
  firstName,
  inputRef,
  organizationName,
  organizationLogo,
  submitting,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const isPhone = credential.type === CredentialType.PHONE;

  function getExplanation(): string {
    if (organizationName) {
      return isPhone
        ? t("auth::signupCredentialForm.verifyPhoneTextForOrganization", { organizationName })
        : t("auth::signupCredentialForm.verifyEmailTextForOrganization", { organizationName });
    }
    return isPhone
      ? t("auth::signupCredentialForm.verifyPhoneText")
      : t("auth::signupCredentialForm.verifyEmailText");
  }

  return (
    <OnboardingFormLayout
      footer={
        <BottomActionBar
          text={t("actions.signUp")}
          disabled={submitting}
          loading={submitting}
          percentageComplete={40}
          onPress={onSubmit}
        />
      }
    >
      <SignUpHeader organizationLogo={organizationLogo}>
        {`👋 ${t("auth::signupCredentialForm.title", { firstName, context: isPhone ? "" : "email" })}`}
      </SignUpHeader>
      <CredentialInput componentId={componentId} value={credential} inputRef={inputRef} onSubmit={onSubmit} />
      <CredentialExplanation>{getExplanation()}</CredentialExplanation>
      {canSwitchType && (
        <CredentialTypeLink
          value={credential}
          inputRef={inputRef}
          text={
            isPhone
              ? t("auth::signupCredentialForm.changeSignupToEmail")
              : t("auth::signupCredentialForm.changeSignupToPhone")
          }
        />
      )}
    </OnboardingFormLayout>
  );
}
