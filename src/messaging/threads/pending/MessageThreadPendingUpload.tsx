import { useSyncExternalStore } from "react";
import { View } from "react-native";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { getUploadProgress, subscribeToUploads } from "#/ui/attachments/uploading/uploads";
import { useMessageMaxWidth } from "#/ui/tokenizedText/messagePictureSize";

interface Props {
  clientAttachment: ClientAttachment;
  onStop: () => void;
  onRetry: () => void;
}

/** The file of a pending message. A tap stops it, or tries again. */
export function MessageThreadPendingUpload({ clientAttachment, onStop, onRetry }: Props) {
  const { localId, status, attachment, localFile } = clientAttachment;
  const progress = useSyncExternalStore(subscribeToUploads, () => getUploadProgress(localId) ?? 0);
  const width = Math.min(useMessageMaxWidth(), 280);
  const hasFailed = status === "CANCELLED";
  const help: Partial<Record<typeof status, string>> = {
    UPLOADING: `Uploading ${progress}%…`,
    UPLOADED: "Sending…",
  };

  return (
    <View style={{ width }}>
      <FileAttachmentRow
        isSingular
        fileName={attachment?.fileName || localFile?.name || "Expired File"}
        mimeType={attachment?.mimeType || localFile?.type || "application/error"}
        helpMessage={help[status]}
        warningMessage={hasFailed ? "Failed to upload. Tap to Retry" : undefined}
        onPress={hasFailed ? onRetry : onStop}
      />
    </View>
  );
}
