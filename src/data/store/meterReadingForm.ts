import { createFormSlice } from "#/data/store/createFormSlice";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

export interface MeterReadingDraft {
  /** As typed. */
  value: string;
  clientAttachments: ClientAttachment[];
}

const slice = createFormSlice<MeterReadingDraft>("meterReadingForm", "MeterReadingForm");

export const meterReadingForm = slice.reducer;
export const useMeterReadingForm = slice.useForm;
