import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { FormTemplate } from "#/procedures/templates/operations/queries";
import { DeletedNotice } from "#/ui/entities/detailsSections";

export function DeletedTemplateNotice({ archivedAt }: Pick<FormTemplate, "archivedAt">) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const title = t("procedures-details::deletedProcedureTemplateNoticeTitle", labels);
  return <DeletedNotice kind="procedure" archivedAt={archivedAt} title={title} />;
}
