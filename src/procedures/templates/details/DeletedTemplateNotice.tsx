import { formatForDetails } from "#/i18n/dates";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { FormTemplate } from "#/procedures/templates/operations/queries";
import { NoticeBox } from "#/ui/details/NoticeBox";

export function DeletedTemplateNotice({ archivedAt }: Pick<FormTemplate, "archivedAt">) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  if (!archivedAt) return null;
  return (
    <NoticeBox title={t("procedures-details::deletedProcedureTemplateNoticeTitle", labels)}>
      {t("deletedOn", { date: formatForDetails(archivedAt, dateFormatLocale) })}
    </NoticeBox>
  );
}
