import type { PickedAsset, PickedLocation } from "#/data/pickedEntities";
import type { IMeasurementType, IReadingFrequencyType } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

/** What the form of a meter shows. Its draft holds only what was changed. */
export interface MeterForm {
  name: string;
  unit: string;
  measurementType: IMeasurementType;
  /** Null where no readings are expected. */
  readingFrequencyType: IReadingFrequencyType | null;
  /** As typed. */
  readingFrequencyInterval: string;
  asset: PickedAsset | null;
  location: PickedLocation | null;
  clientAttachments: ClientAttachment[];
  thumbnailLocalId: string | null;
}

export const meterForm = createFormSlice<MeterForm>("meterForm", "MeterForm");
