import type { RefObject } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import type { Credential } from "#/auth/shared/useCredential";
import { CredentialInput } from "#/auth/signIn/CredentialInput";
import { NameInput } from "#/auth/signUp/NameInput";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { Spacer } from "#/ui/containers/Spacer";

interface Props {
  componentId: string;
  credential: Credential;
  inputRef: RefObject<TextInput | null>;
  subtitle?: string | false;
  /** Absent where the name is already known. */
  name?: { value: string; errorText: string; onChange: (name: string) => void };
  percentageComplete?: number;
  showTerms?: boolean;
  submitting: boolean;
  onSubmit: () => void;
}

export function CompleteProfileForm({
  componentId,
  credential,
  inputRef,
  subtitle,
  name,
  percentageComplete = 55,
  showTerms,
  submitting,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  return (
    <OnboardingFormLayout
      isLocked={submitting}
      footer={
        <BottomActionBar
          text={t("actions.next")}
          disabled={submitting}
          loading={submitting}
          percentageComplete={percentageComplete}
          showTerms={showTerms}
          onPress={onSubmit}
        />
      }
    >
      <OnboardingFormLayout.NotificationSpacer />
      <OnboardingFormLayout.TitleBlock>
        <OnboardingFormLayout.Title textAlign="center">
          {t("onboarding::onboardingProfile.completeProfile.title")}
        </OnboardingFormLayout.Title>
        {subtitle && (
          <OnboardingFormLayout.Subtitle textAlign="center">{subtitle}</OnboardingFormLayout.Subtitle>
        )}
      </OnboardingFormLayout.TitleBlock>
      <Spacer />
      {name && (
        <View style={styles.name}>
          <NameInput
            name={name.value}
            errorText={name.errorText}
            inputRef={inputRef}
            onChange={name.onChange}
            onSubmit={onSubmit}
          />
        </View>
      )}
      <CredentialInput
        componentId={componentId}
        value={credential}
        inputRef={inputRef}
        isMain={!name}
        onSubmit={onSubmit}
      />
    </OnboardingFormLayout>
  );
}

const styles = StyleSheet.create({ name: { marginBottom: 3 * baseUnit } });
