import { useTranslation } from "#/i18n/i18n";
import { ChoiceSheet } from "#/ui/sheets/ChoiceSheet";

interface Props {
  show: boolean;
  /** The person's own, or the organization's. */
  dateFormatLocale?: string | null;
  onChange: (dateFormatLocale: string) => void;
  onClose: () => void;
}

export function DateFormatPreferenceSheet({ dateFormatLocale, ...sheet }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSheet
      {...sheet}
      title={t("dates::switchDateFormatTitle")}
      selected={dateFormatLocale}
      options={[
        { value: "en-US", label: t("dates::dateFormats.option1") },
        { value: "en-GB", label: t("dates::dateFormats.option2") },
        { value: "en-CA", label: t("dates::dateFormats.option3") },
      ]}
    />
  );
}
