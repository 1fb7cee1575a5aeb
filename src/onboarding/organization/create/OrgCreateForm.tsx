import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import type { PictureStep } from "#/onboarding/flow/usePictureStep";
import { Spacer } from "#/ui/containers/Spacer";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";
import { PictureInput } from "#/ui/pictures/PictureInput";

interface Props {
  inputRef: RefObject<TextInput | null>;
  name: string;
  /** Absent where a later step asks for it. */
  logo?: PictureStep;
  errorText: string;
  submitting: boolean;
  onChangeName: (name: string) => void;
  /** Called after a change of the name or the logo. */
  onChange: () => void;
  onSubmit: () => void;
}

export function OrgCreateForm({
  inputRef,
  name,
  logo,
  errorText,
  submitting,
  onChangeName,
  onChange,
  onSubmit,
}: Props) {
  const { t } = useTranslation();

  return (
    <OnboardingPage
      title={t(
        logo
          ? "onboarding::onboardingProfile.moreAboutOrganization"
          : "onboarding::onboardingOrgCreate.title",
      )}
      isLocked={submitting}
      footer={
        <NextBar percentageComplete={60} disabled={submitting || logo?.isUploading} onPress={onSubmit} />
      }
    >
      {logo && (
        <PictureInput
          {...logo.input}
          type="ORGANIZATION"
          onChange={(picture) => {
            logo.input.onChange(picture);
            onChange();
          }}
        />
      )}
      <Spacer />
      <UnderlineTextInput
        inputRef={inputRef}
        editable={!submitting}
        value={name}
        errorText={errorText}
        placeholder={t(
          logo
            ? "onboarding::onboardingProfile.organizationNamePlaceholder"
            : "onboarding::onboardingOrgCreate.namePlaceholder",
        )}
        autoCapitalize="words"
        returnKeyType="done"
        onChangeText={(text) => {
          onChangeName(text);
          onChange();
        }}
      />
    </OnboardingPage>
  );
}
