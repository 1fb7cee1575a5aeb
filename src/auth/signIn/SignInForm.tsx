import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import type { Credential } from "#/auth/shared/useCredential";
import { CredentialInput } from "#/auth/signIn/CredentialInput";
import { CredentialTypeLink } from "#/auth/signIn/CredentialTypeLink";
import { env } from "#/config/environment";
import { useTranslation } from "#/i18n/i18n";
import { CredentialType } from "#/layouts/props/auth";
import { Spacer } from "#/ui/containers/Spacer";

interface Props {
  componentId: string;
  credential: Credential;
  inputRef: RefObject<TextInput | null>;
  submitting: boolean;
  onSubmit: () => void;
}

export function SignInForm({ componentId, credential, inputRef, submitting, onSubmit }: Props) {
  const { t } = useTranslation();
  const isPhone = credential.type === CredentialType.PHONE;
  return (
    <OnboardingFormLayout
      footer={
        <BottomActionBar
          text={t("auth::actions.signIn")}
          disabled={submitting}
          loading={submitting}
          percentageComplete={35}
          onPress={onSubmit}
        />
      }
    >
      <OnboardingFormLayout.NotificationSpacer />
      <OnboardingFormLayout.TitleBlock>
        <OnboardingFormLayout.Title textAlign="center">
          {isPhone ? t("auth::signinFom.withPhoneTitle") : t("auth::signinFom.withEmailTitle")}
        </OnboardingFormLayout.Title>
      </OnboardingFormLayout.TitleBlock>
      <CredentialInput componentId={componentId} value={credential} inputRef={inputRef} onSubmit={onSubmit} />
      {env.SMS.enabled && (
        <CredentialTypeLink
          value={credential}
          inputRef={inputRef}
          text={isPhone ? t("auth::signinFom.changeSigninToEmail") : t("auth::signinFom.changeSigninToPhone")}
        />
      )}
      <Spacer />
    </OnboardingFormLayout>
  );
}
