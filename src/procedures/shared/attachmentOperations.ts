import { IFormRowAttachmentOperation } from "#/data/schema.generated";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { AttachmentOperation } from "#/procedures/shared/fillRowProps";

export const toAdditions = (files: readonly ClientAttachment[]): AttachmentOperation[] =>
  files.flatMap(({ attachment }) =>
    attachment ? { attachment, operation: IFormRowAttachmentOperation.Add } : [],
  );

export const toRemovals = (files: readonly ClientAttachment[]): AttachmentOperation[] =>
  files.flatMap(({ attachment }) =>
    attachment
      ? {
          attachment,
          operation: IFormRowAttachmentOperation.Remove,
          attachmentId: attachment.id,
        }
      : [],
  );
