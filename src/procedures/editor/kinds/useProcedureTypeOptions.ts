import { IFormRowType } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { isModuleAvailable, useOrganizationFlags } from "#/session/organizationFlags";

/** The kinds of field that the editor offers, in their order. */
export function useProcedureTypeOptions() {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { currencySymbol } = useLocalizationInformation().orgLocalizationInfo.currency;
  const hasMeters = isModuleAvailable(useOrganizationFlags().meterModule);

  const options = [
    { type: IFormRowType.Check, label: t("procedures::options.checkbox") },
    { type: IFormRowType.Text, label: t("procedures::options.textField") },
    { type: IFormRowType.Number, label: t("procedures::options.numberField") },
    { type: IFormRowType.NumberAmount, label: t("procedures::options.amount", { currencySymbol }) },
    { type: IFormRowType.Checklist, label: t("procedures::options.checklist") },
    { type: IFormRowType.Radio, label: t("procedures::options.multipleChoice") },
    { type: IFormRowType.RadioStandardTest, label: t("procedures::options.inspectionCheck") },
    { type: IFormRowType.RadioYesnona, label: t("procedures::options.yesNoNa") },
    { type: IFormRowType.File, label: t("procedures::options.pictureFileField") },
    { type: IFormRowType.FileSignature, label: t("procedures::options.signatureBlock") },
    { type: IFormRowType.Date, label: t("procedures::options.date") },
    ...(hasMeters
      ? [{ type: IFormRowType.Meter, label: t("meters::meterReading", { ...labels, count: 1 }) }]
      : []),
  ];

  const getProcedureTypeLabel = (type: IFormRowType): string =>
    options.find((option) => option.type === type)?.label ??
    t(type === IFormRowType.FileImg ? "procedures::options.pictureFieldLegacy" : "unsupported");

  return { options, getProcedureTypeLabel };
}
