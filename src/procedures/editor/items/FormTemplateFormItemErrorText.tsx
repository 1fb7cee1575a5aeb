import { useTranslation } from "#/i18n/i18n";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";

export function FormTemplateFormItemErrorText({ text }: { text?: string }) {
  const { t } = useTranslation();
  return <FieldInfoText errorText={text && t("errorText", { text })} />;
}
