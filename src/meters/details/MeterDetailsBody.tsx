/*
 * Builds the details tab of a meter from the record it is given: notice and next reading first,
 * then work orders, pictures, last reading and places, triggers, files and the plain facts. Data
 * runs one way, from `meter` into the sections, and this component keeps no state of its own.
 * `componentId` goes along because pushes to other screens start from it, and `onCreateWorkOrder`
 * is merely passed on to the section that offers it.
 */
import { getPlaceName, type Place } from "#/data/pickedEntities";
import { IMeasurementType } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getAssetDetails } from "#/layouts/assets";
import { getLocationDetails } from "#/layouts/locations";
import type { Meter } from "#/meters/details/Meter";
import { MeterTriggersSection } from "#/meters/details/MeterTriggersSection";
import { MeterUpcomingWorkOrdersSection } from "#/meters/details/MeterUpcomingWorkOrdersSection";
import { NextReadingRow } from "#/meters/details/NextReadingRow";
import { formatMeasure } from "#/meters/formatMeasure";
import { getNextReading, getReadingFrequencyText } from "#/meters/frequencies";
import { isIoTDevice, meterTypeLabelLocalized } from "#/meters/measurementTypes";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { CreatorAndLastUpdate, DeletedNotice, PicturesAndDescription } from "#/ui/entities/detailsSections";
import { FilesRow } from "#/ui/entities/FilesRow";
import { RowGroup } from "#/ui/rows/Rows";
import { SectionRow } from "#/ui/rows/SectionRow";

interface Props {
  componentId: string;
  meter: Meter;
  /**
   * Undefined if the person can't create a work order for this meter; the upcoming section then
   * has nothing to offer when its list is empty.
   */
  onCreateWorkOrder?: () => void;
}

export function MeterDetailsBody({ componentId, meter, onCreateWorkOrder }: Props) {
  const { t, i18n, labels } = useTexts();
  const { lastReading, location, asset, readingFrequency: frequency } = meter;
  // Worked out once, because it decides whether the row is there and is also what the row shows.
  const due = getNextReading(meter);
  // Shared by the place rows and the files row. `void` drops the promise of the push, so callers
  // needn't handle it.
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);
  // A place without a parent gives undefined, not a sentence with a gap where the name belongs.
  const getParentText = (parent?: Place | null) =>
    parent ? t("meters::parentName", { name: getPlaceName(parent) }) : undefined;

  // The upcoming work orders are left out for IoT devices, in line with `useMeterActions`, which
  // withholds the work order action from them. The last reading is tested as an object and not by
  // its value, so a reading of 0 is still shown. A meter without a measurement type is labelled as
  // manual.
  return (
    <>
      <DeletedNotice kind="meter" archivedAt={meter.archivedAt} />
      {due && <NextReadingRow due={due} />}
      {!isIoTDevice(meter) && (
        <MeterUpcomingWorkOrdersSection
          componentId={componentId}
          meter={meter}
          onCreateWorkOrder={onCreateWorkOrder}
        />
      )}
      <PicturesAndDescription attachments={meter.attachments} />
      <RowGroup>
        {lastReading && (
          <SectionRow
            label={t("meters::lastReadingValue", labels)}
            content={formatMeasure(lastReading.value, meter.unit)}
            contentAccent
          />
        )}
        {location && (
          <SectionRow
            label={labels.location}
            content={location.name}
            subText={getParentText(location.parent)}
            contentAccent
            onPress={() => open(getLocationDetails(location.id))}
          />
        )}
        {asset && (
          <SectionRow
            label={labels.asset}
            content={asset.name}
            subText={getParentText(asset.parent)}
            contentAccent
            onPress={() => open(getAssetDetails(asset.id))}
          />
        )}
        {frequency && (
          <SectionRow
            label={t("meters::readingFrequency", labels)}
            content={t("meters::everyFrequency", {
              frequency: getReadingFrequencyText(i18n, frequency.type, frequency.interval),
            })}
            contentAccent
          />
        )}
      </RowGroup>
      <MeterTriggersSection componentId={componentId} meter={meter} />
      <FilesRow attachments={meter.attachments} onOpen={open} />
      <RowGroup>
        <SectionRow label="ID" content={String(meter.id)} contentAccent />
        <SectionRow
          label={t("componentLabels.type", { count: 1 })}
          content={t(meterTypeLabelLocalized[meter.measurementType ?? IMeasurementType.Manual])}
          contentAccent
        />
      </RowGroup>
      <CreatorAndLastUpdate
        kind="meter"
        creator={meter.creator}
        createdAt={meter.createdAt}
        updatedAt={meter.updatedAt}
      />
    </>
  );
}
