import type { MeterForm } from "#/data/store/meterForm";
import { useTranslation } from "#/i18n/i18n";
import { frequencyOptions } from "#/meters/frequencies";
import { MEASUREMENT_TYPES, meterTypeLabelLocalized } from "#/meters/measurementTypes";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";
import { SectionTitle } from "#/ui/rows/Section";

interface Props {
  values: MeterForm;
  onChange: (changes: Partial<MeterForm>) => void;
}

/** Whether people or a device read the meter. A change clears a reading frequency that the new kind doesn't offer. */
export function MeasurementTypeField({ values, onChange }: Props) {
  const { t } = useTranslation();

  function choose(index: number) {
    const measurementType = MEASUREMENT_TYPES[index];
    if (!measurementType) return;
    const isOffered = frequencyOptions[measurementType].includes(values.readingFrequencyType);
    onChange({ measurementType, ...(!isOffered && { readingFrequencyType: null }) });
  }

  return (
    <>
      <SectionTitle>{t("componentLabels.type", { count: 1 })}</SectionTitle>
      <PaddedContainer>
        <SegmentedControl
          theme="gray"
          values={MEASUREMENT_TYPES.map((type) => t(meterTypeLabelLocalized[type]))}
          selectedIndex={MEASUREMENT_TYPES.indexOf(values.measurementType)}
          onTabPress={choose}
        />
      </PaddedContainer>
      <Spacer />
    </>
  );
}
