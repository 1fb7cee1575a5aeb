import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";

interface Props {
  name: string;
  errorText?: string;
  inputRef?: RefObject<TextInput | null>;
  onChange: (name: string) => void;
  onSubmit: () => void;
}

export function NameInput({ name, errorText, inputRef, onChange, onSubmit }: Props) {
  const { t } = useTranslation();
  return (
    <UnderlineTextInput
      inputRef={inputRef}
      value={name}
      errorText={errorText}
      autoCapitalize="words"
      autoComplete="name"
      maxFontSizeMultiplier={1.5}
      placeholder={t("onboarding::onboardingProfile.completeProfile.namePlaceholder")}
      textContentType="name"
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
    />
  );
}
