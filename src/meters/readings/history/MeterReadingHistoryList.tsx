import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { MeterSubList } from "#/meters/MeterSubList";
import { MeterReadingRow } from "#/meters/readings/history/MeterReadingRow";
import { MeterReadingsChart } from "#/meters/readings/history/MeterReadingsChart";
import type { IRawMeterReadingFragment } from "#/meters/readings/RawMeterReadingFragment.generated";
import { Spacer } from "#/ui/containers/Spacer";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  meterReadings: readonly IRawMeterReadingFragment[];
  unit: string;
  /** Absent for the readings of a device, which have no details. */
  onNavigateToMeterReadingDetails?: (readingId: string) => void;
  onShowReadingSheet?: () => void;
  onFetchMore?: () => Promise<unknown>;
}

export function MeterReadingHistoryList({
  meterReadings,
  unit,
  onNavigateToMeterReadingDetails,
  onShowReadingSheet,
  ...list
}: Props) {
  const { t, labels } = useTexts();
  const title = t("meters::meterReading", { ...labels, count: ObjectCount.MULTIPLE });
  const charted = meterReadings.flatMap(({ value, createdAt }) =>
    typeof value === "number" && createdAt ? { value, createdAt } : [],
  );
  const inLowerCase = {
    ...labels,
    meterReading: labels.meterReading.toLowerCase(),
    meterReadings: labels.meterReadings.toLowerCase(),
  };

  return (
    <MeterSubList
      {...list}
      rows={meterReadings}
      header={
        <>
          {charted.length > 1 && <MeterReadingsChart title={title} unit={unit} meterReadings={charted} />}
          <Spacer.BackgroundShade />
          <SectionRow label={title} labelFullWidth />
        </>
      }
      empty={{
        title: t("meters::noReadingsYet", inLowerCase),
        subtext: onShowReadingSheet && t("meters::startRecording", inLowerCase),
        callToAction: t("meters::recordReading", labels),
        onAction: onShowReadingSheet,
      }}
      renderRow={(reading) => (
        <MeterReadingRow
          meterReading={reading}
          unit={unit}
          onNavigate={onNavigateToMeterReadingDetails && (() => onNavigateToMeterReadingDetails(reading.id))}
        />
      )}
    />
  );
}
