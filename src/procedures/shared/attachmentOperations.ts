import { IFormRowAttachmentOperation } from "#/data/schema.generated";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { AttachmentOperation } from "#/procedures/shared/fillRowProps";

export const toAdditions = (files: readonly ClientAttachment[]): AttachmentOperation[] =>
  files.flatMap(({ attachment }) =>
    attachment
      ? { attachment: formatAttachmentForMutation(attachment), operation: IFormRowAttachmentOperation.Add }
      : [],
  );

export const toRemovals = (files: readonly ClientAttachment[]): AttachmentOperation[] =>
  files.flatMap(({ attachment }) =>
    attachment
      ? {
          attachment: formatAttachmentForMutation(attachment),
          operation: IFormRowAttachmentOperation.Remove,
          attachmentId: attachment.id,
        }
      : [],
  );
