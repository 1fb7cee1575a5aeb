import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import type { Translate } from "#/i18n/Translate";
import { readDecimal } from "#/meters/readDecimal";

const isUnreadable = (text: string) => text.trim() !== "" && readDecimal(text) === undefined;

/** Checks the trigger, and the title of the work order that it creates. */
export function getTriggerErrors(
  t: Translate,
  { condition, amount, nextTriggerValue }: MeterTriggerForm,
  title = "",
) {
  const missingAmount = amount.trim() ? null : t("errors.amountRequired");
  return {
    condition: condition ? null : t("errors.conditionRequired"),
    amount: isUnreadable(amount) ? t("errors.amountMustBeNumber") : missingAmount,
    nextTriggerValue: isUnreadable(nextTriggerValue) ? t("errors.nextTriggerMustBeNumber") : null,
    title: title.trim() ? null : t("errors.titleRequired"),
  };
}

export type TriggerField = keyof ReturnType<typeof getTriggerErrors>;
