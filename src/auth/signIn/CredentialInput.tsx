import type { RefObject } from "react";
import { StyleSheet, type TextInput } from "react-native";
import type { Credential } from "#/auth/signIn/useCredential";
import { env } from "#/config/environment";
import { useTranslation } from "#/i18n/i18n";
import { CredentialType } from "#/layouts/props/auth";
import { PhoneNumberInput } from "#/ui/inputs/PhoneNumberInput";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { SHEET_ANIMATION_CLOSE_DURATION } from "#/ui/sheets/sheetMeasures";
import { ThemedText } from "#/ui/ThemedText";
import { Dimensions } from "#/ui/theme/Dimensions";
import { Touchable } from "#/ui/Touchable";

interface Props {
  componentId: string;
  value: Credential;
  inputRef: RefObject<TextInput | null>;
  onSubmit: () => void;
  /** Texts of the link that switches between phone number and e-mail address. */
  switchTexts: { toEmail: string; toPhone: string };
}

/** One field for a phone number or an e-mail address, and the link that switches between the two. */
export function CredentialInput({ componentId, value, inputRef, onSubmit, switchTexts }: Props) {
  const { t } = useTranslation();
  const isPhone = value.type === CredentialType.PHONE;
  const focusAfter = (delay: number) => setTimeout(() => inputRef.current?.focus(), delay);
  const shared = {
    inputRef,
    errorText: value.errorText,
    onChangeText: value.changeCredential,
    onSubmitEditing: onSubmit,
  };
  return (
    <>
      {isPhone ? (
        <PhoneNumberInput
          {...shared}
          componentId={componentId}
          country={value.country}
          phoneNumber={value.credential}
          onChangeCountry={(country) => {
            value.changeCountry(country);
            focusAfter(SHEET_ANIMATION_CLOSE_DURATION + 50);
          }}
        />
      ) : (
        <UnderlineTextInput
          {...shared}
          value={value.credential}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType={ZLKeyboardTypes.EmailAddress}
          maxLength={255}
          placeholder={t("auth::signinFom.emailInputPlaceholder")}
          returnKeyType="done"
          textContentType="emailAddress"
        />
      )}
      {env.SMS.enabled && (
        <Touchable
          onPress={() => {
            value.switchType();
            focusAfter(300);
          }}
          hitSlop={12}
          style={styles.switch}
        >
          <ThemedText color="textEmphasis" size="VerySmall">
            {isPhone ? switchTexts.toEmail : switchTexts.toPhone}
          </ThemedText>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({ switch: { alignSelf: "flex-start", marginTop: 6 * Dimensions.baseUnit } });
