import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import {
  type FileUpload,
  type FileUploadOptions,
  useFileUpload,
} from "#/ui/attachments/uploading/useFileUpload";
import { useHasLeft } from "#/ui/hooks/useHasLeft";

interface Options extends Omit<FileUploadOptions, "onUpdateAttachments"> {
  /** Receives the changed record, or null when it was removed. */
  onUpdateAttachment: (clientAttachment: ClientAttachment | null) => void;
}

/** `useFileUpload` for an owner that holds one attachment. */
export function useSingleFileUpload({ onUpdateAttachment, ...options }: Options): FileUpload {
  const hasLeft = useHasLeft();

  return useFileUpload({
    ...options,
    onUpdateAttachments(update) {
      const list = [options.clientAttachment];
      const next = update(list);
      // Once it has gone, the owner may hold another file or none. The upload begins anew if the record comes back.
      if (!hasLeft() && next !== list) onUpdateAttachment(next[0] ?? null);
    },
  });
}
