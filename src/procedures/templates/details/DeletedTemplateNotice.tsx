/*
 * Words the shared deletion notice for procedure templates. It does not look at archivedAt itself,
 * so both details views render it without a condition.
 */
import { useTexts } from "#/i18n/entityLabels";
import type { FormTemplate } from "#/procedures/templates/operations/queries";
import { DeletedNotice } from "#/ui/entities/detailsSections";

export function DeletedTemplateNotice({ archivedAt }: Pick<FormTemplate, "archivedAt">) {
  const { t, labels } = useTexts();
  const title = t("procedures-details::deletedProcedureTemplateNoticeTitle", labels);
  return <DeletedNotice kind="procedure" archivedAt={archivedAt} title={title} />;
}
