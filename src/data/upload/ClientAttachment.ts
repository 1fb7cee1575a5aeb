import type { LocalFile } from "#/data/upload/LocalFile";
import type { UploadResult } from "#/data/upload/UploadResult";

/**
 * "PRISTINE": picked, not sent yet. "CANCELLED": the upload failed or was stopped; it can be tried again. Drafts are
 * stored, so after a restart a record may say "UPLOADING" with no transfer under way.
 */
export type ClientAttachmentStatus = "PRISTINE" | "UPLOADING" | "UPLOADED" | "CANCELLED";

/** One file of a form, from its picking to the mutation that sends it. Replaced as a whole, never changed in place. */
export interface ClientAttachment {
  /** Identifies the record within its list. */
  localId: string;
  /** Null once uploaded, and for files that came from the service. */
  localFile: LocalFile | null;
  status: ClientAttachmentStatus;
  /** Its upload got no answer. One that was refused, or that the person has stopped, waits for them. */
  isUnanswered?: boolean;
  /** Null until uploaded. */
  attachment: UploadResult | null;
}

/** Until they try again or remove it, it isn't sent. */
export const waitsForPerson = ({ status, isUnanswered }: ClientAttachment): boolean =>
  status === "CANCELLED" && !isUnanswered;

/** Makes the next list from the owner's latest one. Returning the same list changes nothing. */
export type AttachmentsUpdate = (clientAttachments: ClientAttachment[]) => ClientAttachment[];
