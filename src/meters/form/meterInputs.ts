import { IMeasurementType } from "#/data/schema.generated";
import type { MeterForm } from "#/data/store/meterForm";
import { i18n } from "#/i18n/i18n";
import { readCount, showNumber } from "#/i18n/numbers";
import type { IMeterDetailsFragment } from "#/meters/details/MeterDetailsFragment.generated";
import { getReadingFrequencyText } from "#/meters/frequencies";
import { getThumbnailAndAttachmentsForCreate } from "#/ui/attachments/attachmentsForMutation";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";
import { getAttachmentChanges } from "#/ui/attachments/getAttachmentChanges";

export const DEFAULT_METER_FORM: MeterForm = {
  name: "",
  unit: "",
  measurementType: IMeasurementType.Manual,
  readingFrequencyType: null,
  readingFrequencyInterval: "",
  asset: null,
  location: null,
  clientAttachments: [],
  thumbnailLocalId: null,
};

/** The values with which an edit of the meter starts. */
export const getMeterForm = (meter: IMeterDetailsFragment): MeterForm => ({
  name: meter.name,
  unit: meter.unit ?? "",
  measurementType: meter.measurementType ?? IMeasurementType.Manual,
  readingFrequencyType: meter.readingFrequency?.type ?? null,
  readingFrequencyInterval: showNumber(meter.readingFrequency?.interval || ""),
  asset: meter.asset ?? null,
  location: meter.location ?? null,
  ...getThumbnailLocalIdAndClientAttachmentsForEdit(meter),
});

/** As people read it. */
export const joinReadingFrequency = (values: MeterForm) => ({
  readingFrequency:
    getReadingFrequencyText(
      i18n,
      values.readingFrequencyType,
      readCount(values.readingFrequencyInterval) || 1,
    ) || i18n.t("meters::frequencyTypes.none"),
});

const getEquipmentIds = ({ asset, location }: Partial<MeterForm>) => ({
  assetId: asset && asset.id,
  locationId: location && location.id,
});

export function getMeterCreateObject(draft: Partial<MeterForm>) {
  const values = { ...DEFAULT_METER_FORM, ...draft };
  const { name, unit, measurementType, readingFrequencyType: type } = values;
  return {
    name,
    unit,
    measurementType,
    readingFrequency: type ? { type, interval: readCount(values.readingFrequencyInterval) } : undefined,
    ...getEquipmentIds(draft),
    ...getThumbnailAndAttachmentsForCreate(values),
  };
}

/** Only what was changed; null clears a field. The rhythm is sent whole, as it was `shown`. */
export function getMeterUpdateObject(draft: Partial<MeterForm>, shown: MeterForm) {
  const { readingFrequencyType: type, readingFrequencyInterval } = { ...shown, ...draft };
  const isFrequencyChanged = "readingFrequencyType" in draft || "readingFrequencyInterval" in draft;
  // An empty field shows the placeholder 1.
  const readingFrequency = type && { type, interval: readCount(readingFrequencyInterval) ?? 1 };
  return {
    name: draft.name,
    unit: draft.unit,
    readingFrequency: isFrequencyChanged ? readingFrequency : undefined,
    ...getEquipmentIds(draft),
    ...getAttachmentChanges(draft),
  };
}
