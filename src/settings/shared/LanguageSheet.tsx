import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { locales, supportedLocales } from "#/i18n/locales";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { OptionRow } from "#/ui/sheets/OptionRow";
import { OptionsSheet } from "#/ui/sheets/OptionsSheet";
import { Dimensions } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  isShowing: boolean;
  /** The one in use. */
  languageLocale: string;
  title?: string;
  hideBetaWarning?: boolean;
  onHideSheet: () => void;
  onChange: (locale: string) => void;
}

const getName = (locale: string): string => {
  const { label = locale, status = "" } = locales[locale] ?? {};
  return status ? `${label} (${status})` : label;
};

const renderName = (locale: string, isSelected: boolean) => (
  <ThemedText
    numberOfLines={1}
    size="Normal"
    textAlign="center"
    color={isSelected ? "textEmphasis" : "textDefault"}
  >
    {getName(locale)}
  </ThemedText>
);

export function LanguageSheet({
  isShowing,
  languageLocale,
  title,
  hideBetaWarning = false,
  onHideSheet,
  onChange,
}: Props) {
  const { t } = useTranslation();

  const renderRow = (locale: string, index: number, onCloseSheet: () => Promise<void>) => (
    <OptionRow
      option={locale}
      height={50}
      isSelected={locale === languageLocale}
      showBottomBorder={index < supportedLocales.length - 1}
      label={renderName}
      onPress={() => void onCloseSheet().then(() => onChange(locale))}
    />
  );

  return (
    <OptionsSheet
      options={supportedLocales}
      getId={(locale) => locale}
      show={isShowing}
      onClose={onHideSheet}
      components={{
        Header: (
          <View style={styles.header}>
            <ThemedText role="heading" size="Medium" weight="Medium" textAlign="center">
              {title ?? t("componentLabels.language")}
            </ThemedText>
            {!hideBetaWarning && <FieldInfoText>{t("account-settings::languageHelpText")}</FieldInfoText>}
          </View>
        ),
        Row: renderRow,
      }}
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 3 * Dimensions.baseUnit, paddingBottom: Dimensions.baseUnit },
});
