import type { ITriggerCondition } from "#/data/schema.generated";
import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import { useTexts } from "#/i18n/entityLabels";
import type { Meter } from "#/meters/details/Meter";
import {
  isIncrementalMeterTriggerCondition,
  TRIGGER_CONDITIONS,
  triggerConditionsLocalizationKeys,
} from "#/meters/triggers/conditions";
import { AdvancedProperties } from "#/meters/triggers/form/AdvancedProperties";
import type { TriggerField } from "#/meters/triggers/form/getTriggerErrors";
import { NextTriggerField } from "#/meters/triggers/form/NextTriggerField";
import { SelectField } from "#/meters/triggers/form/SelectField";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { SectionTitle } from "#/ui/rows/Section";
import { useActions } from "#/ui/sheets/useActions";

interface Props {
  meter: Meter;
  values: MeterTriggerForm;
  /** The reading at which an incremental trigger will fire. */
  projection?: string;
  isNextValueTyped: boolean;
  getError: (field: TriggerField) => string | undefined;
  onChange: (changes: Partial<MeterTriggerForm>) => void;
}

export function MeterTriggerFormView({
  meter,
  values,
  projection,
  isNextValueTyped,
  getError,
  onChange,
}: Props) {
  const { t, labels } = useTexts();
  const showActions = useActions();
  const { meterIoT } = useOrganizationExperimentals();
  const { condition } = values;
  const amountTitle = t("componentLabels.value", { count: 1 });

  /** Clears the amount, which means something else under another condition, and the fields that are no longer shown. */
  const choose = (chosen: ITriggerCondition) =>
    onChange({
      condition: chosen,
      amount: "",
      ...(isIncrementalMeterTriggerCondition(chosen)
        ? { dataPointsNumerator: undefined, dataPointsDenominator: undefined, period: undefined }
        : { nextTriggerValue: undefined }),
    });
  const offerConditions = () =>
    showActions(
      TRIGGER_CONDITIONS.map((one) => ({
        text: t(triggerConditionsLocalizationKeys[one]),
        onPress: () => choose(one),
      })),
    );

  return (
    <>
      <Spacer.Small />
      <SectionTitle>{t("meters::whenMeterReading", labels)}</SectionTitle>
      <PaddedContainer>
        <SelectField
          value={condition && t(triggerConditionsLocalizationKeys[condition])}
          placeholder={t("actions.tapToSelect")}
          errorText={getError("condition")}
          onPress={offerConditions}
        />
      </PaddedContainer>
      <Spacer.Small />
      <SectionTitle>{amountTitle}</SectionTitle>
      <PaddedContainer>
        <NumberField
          aria-label={amountTitle}
          placeholder={t("placeholders.amount")}
          keyboardType={ZLKeyboardTypes.AllNumbers}
          value={values.amount}
          append={meter.unit}
          errorText={getError("amount")}
          onChangeText={(amount) => onChange({ condition, amount })}
        />
      </PaddedContainer>
      {projection !== undefined && (
        <NextTriggerField
          projection={projection}
          value={values.nextTriggerValue}
          isTyped={isNextValueTyped}
          unit={meter.unit ?? ""}
          errorText={getError("nextTriggerValue")}
          onChange={(nextTriggerValue) => onChange({ nextTriggerValue })}
        />
      )}
      {meterIoT && condition && !isIncrementalMeterTriggerCondition(condition) && (
        <AdvancedProperties
          meter={meter}
          values={values}
          isFaulty={!!getError("advanced")}
          onChange={onChange}
        />
      )}
      <Spacer />
    </>
  );
}
