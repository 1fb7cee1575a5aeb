import type { Sent } from "#/data/graphql/late/createOnce";
import type { IMeterReadingInput } from "#/data/schema.generated";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

export interface MeterReadingDraft {
  /** As typed. */
  value: string;
  clientAttachments: ClientAttachment[];
  sent?: Sent<IMeterReadingInput>;
}

export const meterReadingForm = createFormSlice<MeterReadingDraft>("meterReadingForm", "MeterReadingForm");
