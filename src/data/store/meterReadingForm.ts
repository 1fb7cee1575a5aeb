/*
 * Keeps drafts of meter readings, the typed value and its attachments, in a form slice.
 */
import { createFormSlice } from "#/data/store/createFormSlice";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

export interface MeterReadingDraft {
  /** As typed. */
  value: string;
  clientAttachments: ClientAttachment[];
}

export const meterReadingForm = createFormSlice<MeterReadingDraft>("meterReadingForm", "MeterReadingForm");
