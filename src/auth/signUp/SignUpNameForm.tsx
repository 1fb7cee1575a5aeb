import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { NameInput } from "#/auth/signUp/NameInput";
import { SignUpHeader } from "#/auth/signUp/SignUpHeader";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";

interface Props {
  name: string;
  errorText: string;
  inputRef: RefObject<TextInput | null>;
  organizationName?: string;
  organizationLogo?: string;
  onChangeName: (name: string) => void;
  onSubmit: () => void;
}

export function SignUpNameForm({
  name,
  errorText,
  inputRef,
  organizationName,
  organizationLogo,
  onChangeName,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const { workOrder } = useEntityLabels();
  return (
    <OnboardingFormLayout
      footer={
        <BottomActionBar text={t("actions.next")} percentageComplete={30} showTerms onPress={onSubmit} />
      }
    >
      <SignUpHeader organizationLogo={organizationLogo}>
        {organizationName
          ? t("auth::signupNameForm.titleWithOrganization", { organization: organizationName })
          : t("auth::signupNameForm.title", { workOrder })}
      </SignUpHeader>
      <NameInput
        name={name}
        errorText={errorText}
        inputRef={inputRef}
        onChange={onChangeName}
        onSubmit={onSubmit}
      />
    </OnboardingFormLayout>
  );
}
