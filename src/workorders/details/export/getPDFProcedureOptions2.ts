import { IExportOptionFormFields } from "#/data/schema.generated";
import type { I18n } from "#/i18n/i18n";

/** How procedures can be printed. */
export const getPDFProcedureOptions2 = ({ t }: Pick<I18n, "t">) => [
  { value: IExportOptionFormFields.Detailed, label: t("export-data::procedureFormats.detailed") },
  { value: IExportOptionFormFields.Summary, label: t("export-data::procedureFormats.summary") },
  { value: IExportOptionFormFields.FlagsFails, label: t("export-data::procedureFormats.flagsFails") },
  { value: IExportOptionFormFields.None, label: t("export-data::procedureFormats.none") },
];
