import { View } from "react-native";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { useSingleFileUpload } from "#/ui/attachments/uploading/useSingleFileUpload";
import { useMessageMaxWidth } from "#/ui/tokenizedText/messagePictureSize";

interface Props {
  clientAttachment: ClientAttachment;
  skipUpload: boolean;
  /** Null: the person has stopped a file that wasn't uploading. */
  onUpdateAttachment: (clientAttachment: ClientAttachment | null) => void;
}

/** Uploads the file of a pending message. A tap stops it, or tries again. */
export function MessageThreadPendingUpload(props: Props) {
  const { progress, onRetryUpload, onCancelUpload } = useSingleFileUpload(props);
  const width = Math.min(useMessageMaxWidth(), 280);
  const { status, attachment, localFile } = props.clientAttachment;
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
        onPress={hasFailed ? onRetryUpload : onCancelUpload}
      />
    </View>
  );
}
