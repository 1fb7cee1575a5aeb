import type { MeterForm } from "#/data/store/meterForm";
import type { EntityLabels } from "#/i18n/entityLabels";
import { readCount } from "#/i18n/numbers";
import type { Translate } from "#/i18n/Translate";

export function getMeterFormErrors(t: Translate, labels: EntityLabels, values: MeterForm) {
  const meter = labels.meter.toLowerCase();
  const meterReading = labels.meterReading.toLowerCase();

  function checkInterval() {
    // Without a frequency the field is neither shown nor sent.
    if (!values.readingFrequencyType) return null;
    const interval = readCount(values.readingFrequencyInterval.trim() || "0");
    if (interval === undefined) return t("meters::errors.number", { meterReading });
    return interval < 0 ? t("meters::errors.negative", { meterReading }) : null;
  }

  return {
    name: values.name.trim() ? null : t("meters::errors.name", { meter }),
    unit: values.unit.trim() ? null : t("meters::errors.unit", { meter }),
    readingFrequencyInterval: checkInterval(),
  };
}

export type MeterFormField = keyof ReturnType<typeof getMeterFormErrors>;
