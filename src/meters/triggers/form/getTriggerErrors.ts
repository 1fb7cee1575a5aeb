import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import { getNumberError, readCount, readNumber } from "#/i18n/numbers";
import type { Translate } from "#/i18n/Translate";
import { isIncrementalMeterTriggerCondition } from "#/meters/triggers/conditions";

/** Checks the trigger, and the title of the work order that it creates. */
export function getTriggerErrors(t: Translate, trigger: MeterTriggerForm, title = "") {
  const { condition, amount, nextTriggerValue, dataPointsNumerator, dataPointsDenominator } = trigger;

  function checkAmount() {
    if (!amount.trim()) return t("errors.amountRequired");
    const number = readNumber(amount);
    if (number === undefined) return t("errors.amountMustBeNumber");
    // Every reading would fire it.
    return isIncrementalMeterTriggerCondition(condition) && number <= 0
      ? t("errors.amountMustBePositive")
      : null;
  }

  return {
    condition: condition ? null : t("errors.conditionRequired"),
    amount: checkAmount(),
    nextTriggerValue: getNumberError(t, nextTriggerValue) && t("errors.nextTriggerMustBeNumber"),
    advanced:
      getNumberError(t, dataPointsNumerator, readCount) ??
      getNumberError(t, dataPointsDenominator, readCount) ??
      getNumberError(t, trigger.period ?? ""),
    title: title.trim() ? null : t("errors.titleRequired"),
  };
}

export type TriggerField = keyof ReturnType<typeof getTriggerErrors>;
