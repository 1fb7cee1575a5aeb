import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getCountryCallingCode, getFlag } from "#/i18n/phoneNumbers";
import { isNarrowDevice } from "#/platform/device/deviceClasses";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import type { RowTextInputProps } from "#/ui/inputs/RowTextInput";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { CountryPickerSheet } from "#/ui/pickers/CountryPickerSheet";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends Omit<RowTextInputProps, "value" | "prepend"> {
  /** The screen that holds the input. */
  componentId: string;
  /** Its region code ("CA"). */
  country: string;
  phoneNumber: string;
  onChangeCountry: (country: string) => void;
}

const MAX_FONT_SCALE = 1.7;

const getDigits = (text: string) => text.replace(/\D/g, "");

/** Whether something was deleted at the end, or changed in the middle. Typing on at the end is no correction. */
const isCorrection = (before: string, text: string) =>
  before.startsWith(text) || (!text.startsWith(before) && text.at(-1) === before.at(-1));

/**
 * The screen around it checks and formats the number. While the person corrects it, though, the input shows exactly what
 * they typed: formatting would bring back a deleted bracket, and move the caret to the end.
 */
export function PhoneNumberInput({
  componentId,
  country,
  phoneNumber,
  onChangeCountry,
  onChangeText,
  onBlur,
  ...inputProps
}: Props) {
  const { t } = useTranslation();
  const { fontScale } = useWindowDimensions();
  const [isPicking, setPicking] = useState(false);
  const [corrected, setCorrected] = useState<string>();
  const shown =
    corrected !== undefined && getDigits(corrected) === getDigits(phoneNumber) ? corrected : phoneNumber;
  const callingCode = `+${getCountryCallingCode(country)}`;
  const placeholder = t("placeholders.phone", {
    context: isNarrowDevice || fontScale > 1.2 ? "short" : "",
  });
  return (
    <View>
      <UnderlineTextInput
        aria-label={placeholder}
        {...inputProps}
        prepend={
          <Touchable
            style={styles.country}
            aria-label={`Select country, ${country} ${callingCode}`}
            onPress={() => setPicking(true)}
          >
            <ThemedText size="Bigger" allowFontScaling={false}>
              {getFlag(country)}
            </ThemedText>
            <Chevron direction="down" style={styles.chevron} />
            <ThemedText color="textDefault" size="VeryBig" maxFontSizeMultiplier={MAX_FONT_SCALE}>
              {callingCode}
            </ThemedText>
          </Touchable>
        }
        value={shown}
        onChangeText={(text) => {
          setCorrected(isCorrection(shown, text) ? text : undefined);
          onChangeText?.(text);
        }}
        onBlur={(event) => {
          setCorrected(undefined);
          onBlur?.(event);
        }}
        placeholder={placeholder}
        keyboardType={ZLKeyboardTypes.PhoneNumber}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        returnKeyType="done"
        autoComplete="tel"
        textContentType="telephoneNumber"
      />
      <CountryPickerSheet
        componentId={componentId}
        show={isPicking}
        onClose={() => setPicking(false)}
        onPick={onChangeCountry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  country: {
    flexDirection: "row",
    alignItems: "center",
    gap: 0.5 * baseUnit,
    minHeight: 5.5 * baseUnit,
    marginRight: baseUnit,
  },
  // The icon is turned on its side, where it is wider than its box.
  chevron: { marginHorizontal: 0.5 * baseUnit },
});
