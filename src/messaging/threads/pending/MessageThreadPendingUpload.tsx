import { useSyncExternalStore } from "react";
import { View } from "react-native";
import type { PendingMessageStatus } from "#/data/store/pendingMessages";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { getUploadProgress, subscribeToUploads } from "#/ui/attachments/uploading/uploads";
import { useMessageMaxWidth } from "#/ui/tokenizedText/messagePictureSize";

interface Props {
  clientAttachment: ClientAttachment;
  /** The message's: once its file is uploaded, it may still fail. */
  status: PendingMessageStatus;
  onStop: () => void;
  onRetry: () => void;
}

/** The file of a pending message. A tap stops it, or tries again. */
export function MessageThreadPendingUpload({ clientAttachment, status, onStop, onRetry }: Props) {
  const { localId, attachment, localFile } = clientAttachment;
  const progress = useSyncExternalStore(subscribeToUploads, () => getUploadProgress(localId) ?? 0);
  const width = Math.min(useMessageMaxWidth(), 280);
  const hasFailed = status === "ERRORED";
  const help: Partial<Record<typeof status, string>> = {
    UPLOADING: `Uploading ${progress}%…`,
    SENDING: "Sending…",
  };

  return (
    <View style={{ width }}>
      <FileAttachmentRow
        // The second half of a double tap on "Retry" would stop it.
        key={String(hasFailed)}
        fileName={attachment?.fileName || localFile?.name || "Expired File"}
        mimeType={attachment?.mimeType || localFile?.type || "application/error"}
        helpMessage={help[status]}
        warningMessage={hasFailed ? "Failed to upload. Tap to Retry" : undefined}
        onPress={hasFailed ? onRetry : onStop}
      />
    </View>
  );
}
