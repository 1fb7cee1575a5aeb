import type { RefObject } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import type { Credential } from "#/auth/shared/useCredential";
import { CredentialInput } from "#/auth/signIn/CredentialInput";
import { CredentialTypeLink } from "#/auth/signIn/CredentialTypeLink";
import { CredentialExplanation } from "#/auth/signUp/CredentialExplanation";
import { NameInput } from "#/auth/signUp/NameInput";
import { SignUpHeader } from "#/auth/signUp/SignUpHeader";
import { env } from "#/config/environment";
import { useTranslation } from "#/i18n/i18n";
import { CredentialType } from "#/layouts/props/auth";
import { baseUnit } from "#/theme/Dimensions";

interface Props {
  componentId: string;
  name: string;
  nameError: string;
  credential: Credential;
  inputRef: RefObject<TextInput | null>;
  organizationName?: string;
  organizationLogo?: string;
  submitting: boolean;
  onChangeName: (name: string) => void;
  onSubmit: () => void;
}

export function SignUpNameCredentialForm({
  componentId,
  name,
  nameError,
  credential,
  inputRef,
  organizationName,
  organizationLogo,
  submitting,
  onChangeName,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const isPhone = credential.type === CredentialType.PHONE;
  const email = t("componentLabels.email");
  const phoneNumber = t("componentLabels.phoneNumber");
  const forOrganizationName = organizationName
    ? t("onboarding::onboardingProfile.forOrganizationName", { organizationName })
    : "";
  return (
    <OnboardingFormLayout
      footer={
        <BottomActionBar
          text={t("actions.signUp")}
          disabled={submitting}
          percentageComplete={20}
          showTerms
          onPress={onSubmit}
        />
      }
    >
      <SignUpHeader organizationLogo={organizationLogo}>
        {organizationName
          ? t("onboarding::onboardingProfile.joinOrganization", { organizationName })
          : `${t("onboarding::onboardingProfile.completeProfile.helloThere")} 👋`}
      </SignUpHeader>
      <View style={styles.name}>
        <NameInput
          name={name}
          errorText={nameError}
          inputRef={inputRef}
          onChange={onChangeName}
          onSubmit={onSubmit}
        />
      </View>
      <CredentialInput
        componentId={componentId}
        value={credential}
        inputRef={inputRef}
        isMain={false}
        onSubmit={onSubmit}
      />
      {env.SMS.enabled && (
        <CredentialTypeLink
          value={credential}
          inputRef={inputRef}
          text={t("onboarding::actions.useCredentialInstead", { credential: isPhone ? email : phoneNumber })}
        />
      )}
      <CredentialExplanation>
        {t("onboarding::onboardingProfile.postProfileCreation", {
          credential: isPhone ? phoneNumber : email,
          forOrganizationName,
        })}
      </CredentialExplanation>
    </OnboardingFormLayout>
  );
}

const styles = StyleSheet.create({ name: { marginBottom: 3 * baseUnit } });
