import type { ClientAttachmentStatus } from "#/data/upload/ClientAttachment";
import { useActions } from "#/ui/sheets/useActions";

interface UploadTexts {
  retry: string;
  remove: string;
  stop: string;
  cancel: string;
}

interface Upload {
  status: ClientAttachmentStatus;
  onRetry: () => void;
  /** Stops the upload if it is running, otherwise removes the file. */
  onCancel: () => void;
  texts?: UploadTexts;
}

const english: UploadTexts = {
  retry: "Retry upload",
  remove: "Remove image",
  stop: "Cancel upload",
  cancel: "Cancel",
};

/** Gives a function that asks the person what to do about a running or failed upload. */
export function useUploadOptions({ status, onRetry, onCancel, texts = english }: Upload): () => void {
  const showActions = useActions();
  const actions = [
    status === "CANCELLED" && { text: texts.retry, onPress: onRetry },
    status === "CANCELLED" && { text: texts.remove, onPress: onCancel, isDestructive: true },
    status === "UPLOADING" && { text: texts.stop, onPress: onCancel, isDestructive: true },
  ];
  return () => showActions(actions, undefined, texts.cancel);
}
