import { useTranslation } from "#/i18n/i18n";
import { locales, supportedLocales } from "#/i18n/locales";
import { ChoiceSheet } from "#/ui/sheets/ChoiceSheet";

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

export function LanguageSheet({
  isShowing,
  languageLocale,
  title,
  hideBetaWarning = false,
  onHideSheet,
  onChange,
}: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSheet
      show={isShowing}
      title={title ?? t("componentLabels.language")}
      helpText={hideBetaWarning ? undefined : t("account-settings::languageHelpText")}
      options={supportedLocales.map((locale) => ({ value: locale, label: getName(locale) }))}
      selected={languageLocale}
      textAlign="center"
      onChange={onChange}
      onClose={onHideSheet}
    />
  );
}
