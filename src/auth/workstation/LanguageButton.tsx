import { useState } from "react";
import { StyleSheet } from "react-native";
import { ensureLanguage, useTranslation } from "#/i18n/i18n";
import { fallbackLocale, findOwnLocale, isLanguageLocaleSupported, locales } from "#/i18n/locales";
import { LanguageSheet } from "#/settings/shared/LanguageSheet";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { LanguageIcon } from "#/ui/icons/settings";
import { ThemedText } from "#/ui/text/ThemedText";

/** Changes the language of this device, whoever uses it. */
export function LanguageButton() {
  const { t, i18n } = useTranslation();
  const [isShowing, setShowing] = useState(false);
  const current = findOwnLocale(i18n.language) ?? fallbackLocale;
  return (
    <>
      <Touchable onPress={() => setShowing(true)} hitSlop={baseUnit} style={styles.button}>
        <LanguageIcon size={24} />
        <ThemedText color="textDefault" size="Small">
          {locales[current]?.label}
        </ThemedText>
      </Touchable>
      <LanguageSheet
        hideBetaWarning
        isShowing={isShowing}
        languageLocale={current}
        title={t("auth::languagePickerTitle")}
        onHideSheet={() => setShowing(false)}
        onChange={(locale) => {
          if (isLanguageLocaleSupported(locale)) void ensureLanguage(locale);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { alignItems: "center", gap: 0.5 * baseUnit } });
