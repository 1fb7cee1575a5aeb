import type { PartFormValues } from "#/data/store/partForm";
import { useTexts } from "#/i18n/entityLabels";
import { readCents } from "#/i18n/money";
import { readCount, showNumber } from "#/i18n/numbers";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import type { PartFormField } from "#/parts/form/getPartFormErrors";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { SectionTitle } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  values: PartFormValues;
  canEditCost: boolean;
  canRestock: boolean;
  getError: (field: PartFormField) => string | undefined;
  onChange: (changes: Partial<PartFormValues>) => void;
}

/** How many there are, how many there should be, and what one costs. */
export function PartStockFields({ values, canEditCost, canRestock, getError, onChange }: Props) {
  const { t, labels } = useTexts();
  const { currencySymbol } = useLocalizationInformation().orgLocalizationInfo.currency;
  const costTitle = useOrganizationFlags().partsRestockWithCost
    ? t("parts::averageUnitCost")
    : t("parts::unitCost");

  const getInputProps = (field: Exclude<PartFormField, "name">) => ({
    placeholder: "0",
    value: values[field],
    errorText: getError(field),
    onChangeText: (text: string) => onChange({ [field]: text }),
  });

  return (
    <>
      <Spacer.Small />
      <SectionTitle>{t("parts::quantity")}</SectionTitle>
      <PaddedContainer>
        <NumberField
          {...getInputProps("availableQuantity")}
          read={readCount}
          aria-label={t("parts::quantity")}
          keyboardType={ZLKeyboardTypes.AllIntegers}
          editable={canRestock}
          helpText={canRestock ? undefined : t("parts-form::cannotRestock", labels)}
        />
      </PaddedContainer>
      <SectionTitle>{t("parts::minimumQuantity")}</SectionTitle>
      <PaddedContainer>
        <NumberField
          {...getInputProps("minimumQuantity")}
          read={readCount}
          aria-label={t("parts::minimumQuantity")}
          keyboardType={ZLKeyboardTypes.PositiveIntegers}
        />
      </PaddedContainer>
      <SectionTitle>{costTitle}</SectionTitle>
      <PaddedContainer>
        {canEditCost ? (
          <NumberField
            {...getInputProps("unitCost")}
            read={readCents}
            aria-label={costTitle}
            keyboardType={ZLKeyboardTypes.PositiveNumbers}
            prepend={currencySymbol}
          />
        ) : (
          <ThemedText color="textSupporting" size="Normal">
            {currencySymbol}
            {values.unitCost || showNumber("0.00")}
          </ThemedText>
        )}
      </PaddedContainer>
      <Spacer />
    </>
  );
}
