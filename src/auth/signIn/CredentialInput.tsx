import type { RefObject } from "react";
import type { TextInput } from "react-native";
import type { Credential } from "#/auth/shared/useCredential";
import { useTranslation } from "#/i18n/i18n";
import { CredentialType } from "#/layouts/props/auth";
import { PhoneNumberInput } from "#/ui/inputs/PhoneNumberInput";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { SHEET_ANIMATION_CLOSE_DURATION } from "#/ui/sheets/sheetMeasures";

interface Props {
  componentId: string;
  value: Credential;
  /** The screen's main input, which gets the focus once a country has been picked. */
  inputRef: RefObject<TextInput | null>;
  /** Whether this field is the main input. */
  isMain?: boolean;
  onSubmit: () => void;
}

/** One field for a phone number or an e-mail address. */
export function CredentialInput({ componentId, value, inputRef, isMain = true, onSubmit }: Props) {
  const { t } = useTranslation();
  const shared = {
    inputRef: isMain ? inputRef : undefined,
    errorText: value.errorText,
    onChangeText: value.changeCredential,
    onSubmitEditing: onSubmit,
  };
  if (value.type === CredentialType.PHONE) {
    return (
      <PhoneNumberInput
        {...shared}
        componentId={componentId}
        country={value.country}
        phoneNumber={value.credential}
        onChangeCountry={(country) => {
          value.changeCountry(country);
          setTimeout(() => inputRef.current?.focus(), SHEET_ANIMATION_CLOSE_DURATION + 50);
        }}
      />
    );
  }
  return (
    <UnderlineTextInput
      {...shared}
      value={value.credential}
      autoCapitalize="none"
      autoComplete="email"
      autoCorrect={false}
      keyboardType={ZLKeyboardTypes.EmailAddress}
      maxLength={255}
      placeholder={t("auth::signinFom.emailInputPlaceholder")}
      returnKeyType="done"
      textContentType="emailAddress"
    />
  );
}
