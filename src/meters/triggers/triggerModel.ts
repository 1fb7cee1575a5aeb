import { IReadingFrequencyType, ITriggerCondition } from "#/data/schema.generated";
import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import { i18n } from "#/i18n/i18n";
import { readCount, readNumber, showNumber } from "#/i18n/numbers";
import type { ReadingFrequency } from "#/meters/frequencies";
import {
  isIncrementalMeterTriggerCondition,
  triggerConditionsLocalizationKeys,
} from "#/meters/triggers/conditions";
import { getShownValues } from "#/workorders/shared/form/getShownValues";

type Draft = Partial<MeterTriggerForm>;

export const DEFAULT_METER_TRIGGER_FORM: MeterTriggerForm = {
  condition: null,
  amount: "",
  nextTriggerValue: "",
  dataPointsNumerator: "",
  dataPointsDenominator: "",
  period: "",
};

const DAY = 86_400;

const intervalTypeToSecondsMap: Record<IReadingFrequencyType, number> = {
  [IReadingFrequencyType.Secondly]: 1,
  [IReadingFrequencyType.Minutly]: 60,
  [IReadingFrequencyType.Hourly]: 3600,
  [IReadingFrequencyType.Daily]: DAY,
  [IReadingFrequencyType.Weekly]: 7 * DAY,
  [IReadingFrequencyType.Monthly]: 30 * DAY,
  [IReadingFrequencyType.Yearly]: 365 * DAY,
};

/** Removes the errors of binary fractions: 3 * 0.1 gives 0.3, not 0.30000000000000004. */
const inDecimals = (number: number) => Number(number.toPrecision(15));

const toMinutes = (seconds: number) => Math.round(inDecimals((seconds / 60) * 100)) / 100;

/** The number of data points that was typed, or 1. */
export const countDataPoints = (text = ""): number => readCount(text) || 1;

/** In how many minutes the meter gives that many readings. */
export const getTriggerPeriodFromMeterFrequency = (
  readings: number,
  frequency?: ReadingFrequency | null,
): number | undefined =>
  frequency?.type && frequency.interval
    ? toMinutes(frequency.interval * intervalTypeToSecondsMap[frequency.type] * readings)
    : undefined;

interface StoredTrigger {
  condition?: ITriggerCondition | null;
  amount?: number | null;
  nextTriggerValue?: number | null;
  dataPoints?: { numerator?: number | null; denominator?: number | null } | null;
  /** In seconds. */
  period?: number | null;
}

/** The values with which an edit of the trigger starts. */
export const getDefaultMeterTriggerForm = (trigger: StoredTrigger): MeterTriggerForm => ({
  condition: trigger.condition ?? null,
  amount: showNumber(trigger.amount),
  nextTriggerValue: showNumber(trigger.nextTriggerValue),
  dataPointsNumerator: showNumber(trigger.dataPoints?.numerator),
  dataPointsDenominator: showNumber(trigger.dataPoints?.denominator),
  period: trigger.period ? showNumber(toMinutes(trigger.period)) : "",
});

/** When it fires, as people read it. */
export const joinRule = ({ condition, amount, ...values }: MeterTriggerForm) => ({
  rule: condition
    ? `${i18n.t(triggerConditionsLocalizationKeys[condition])} ${showNumber(readNumber(amount))}`
    : "",
  dataPoints: `${countDataPoints(values.dataPointsNumerator)} / ${countDataPoints(values.dataPointsDenominator)}`,
});

/** The reading at which the stored trigger fires next, if its rule stays. */
const getKeptValue = ({ amount, condition }: Draft, stored: MeterTriggerForm): string | undefined =>
  amount === stored.amount && condition === stored.condition ? stored.nextTriggerValue : undefined;

/**
 * Only what was changed, and what makes sense only along with it, as it was `typed`. A trigger is named after the title of
 * its work order.
 */
export function getMeterTriggerUpdateObject(
  draft: Draft,
  { title }: { title?: string } = {},
  typed: Draft = draft,
  stored: MeterTriggerForm = DEFAULT_METER_TRIGGER_FORM,
) {
  const { period } = draft;
  const rule = (draft.condition ?? draft.amount) === undefined ? {} : typed;
  const hasDataPoints = (draft.dataPointsNumerator ?? draft.dataPointsDenominator) !== undefined;
  return {
    name: title,
    condition: rule.condition ?? undefined,
    amount: readNumber(rule.amount ?? ""),
    // Even as it was: from a rule that is sent, the service would reckon another one.
    nextTriggerValue: readNumber(
      rule.nextTriggerValue || draft.nextTriggerValue || getKeptValue(rule, stored) || "",
    ),
    dataPoints: hasDataPoints
      ? {
          numerator: countDataPoints(typed.dataPointsNumerator),
          denominator: countDataPoints(typed.dataPointsDenominator),
        }
      : undefined,
    period: period === undefined ? undefined : Math.round((readNumber(period ?? "") ?? 0) * 60) || null,
  };
}

/**
 * The reading at which an incremental trigger will fire next: the value that the service has stored, or after a change
 * of the rule the next multiple of its amount.
 */
export function nextTriggerProjection(
  draft: Draft,
  defaultForm: MeterTriggerForm,
  lastValue?: number | null,
): string | undefined {
  const values = getShownValues(draft, defaultForm);
  const amount = readNumber(values.amount);
  if (!amount || !isIncrementalMeterTriggerCondition(values.condition)) return undefined;
  const kept = getKeptValue(values, defaultForm);
  if (kept !== undefined) return kept || "0";
  const done = inDecimals((lastValue ?? 0) / amount);
  const steps =
    values.condition === ITriggerCondition.IncrementedBy ? Math.floor(done) + 1 : Math.ceil(done) - 1;
  return showNumber(inDecimals(steps * amount));
}

/** "3 of 2 readings" is impossible: if more than the denominator is typed, the denominator follows. */
export function withNumerator(text: string, values: MeterTriggerForm): Draft {
  const denominator = countDataPoints(values.dataPointsDenominator);
  return {
    dataPointsNumerator: text,
    dataPointsDenominator: countDataPoints(text) > denominator ? text : String(denominator),
  };
}

/** The numerator follows a lower denominator. The period is cleared, because it was typed for the old number. */
export function withDenominator(text: string, values: MeterTriggerForm): Draft {
  const numerator = countDataPoints(values.dataPointsNumerator);
  const isExceeded = numerator > (readCount(text) ?? Infinity);
  return {
    dataPointsDenominator: text,
    dataPointsNumerator: isExceeded ? text : String(numerator),
    period: null,
  };
}
