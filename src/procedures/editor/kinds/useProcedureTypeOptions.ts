import { IFormRowType } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { getKind, OFFERED_TYPES } from "#/procedures/shared/kinds";
import { isModuleAvailable, useOrganizationFlags } from "#/session/organizationFlags";

/** The kinds of field that the editor offers, in their order. */
export function useProcedureTypeOptions() {
  const { t, labels } = useTexts();
  const { currencySymbol } = useLocalizationInformation().orgLocalizationInfo.currency;
  const hasMeters = isModuleAvailable(useOrganizationFlags().meterModule);
  const isKnown = (type: IFormRowType) => type !== IFormRowType.Meter || hasMeters;

  const getProcedureTypeLabel = (type: IFormRowType): string =>
    t(isKnown(type) ? getKind(type).name : "unsupported", { ...labels, currencySymbol, count: 1 });

  const options = OFFERED_TYPES.filter(isKnown).map((type) => ({
    type,
    label: getProcedureTypeLabel(type),
    icon: getKind(type).icon ?? undefined,
  }));
  return { options, getProcedureTypeLabel };
}
