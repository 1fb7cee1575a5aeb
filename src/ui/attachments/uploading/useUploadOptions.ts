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
  /** Stops a running upload; removes a file that has none. */
  onCancel: () => void;
  texts?: UploadTexts;
}

const english: UploadTexts = {
  retry: "Retry upload",
  remove: "Remove image",
  stop: "Cancel upload",
  cancel: "Cancel",
};

/** Gives the function that asks what to do about a running or failed upload. */
export function useUploadOptions({ status, onRetry, onCancel, texts = english }: Upload): () => void {
  const showActions = useActions();
  const actions = [
    status === "CANCELLED" && { text: texts.retry, onPress: onRetry },
    status === "CANCELLED" && { text: texts.remove, onPress: onCancel, isDestructive: true },
    status === "UPLOADING" && { text: texts.stop, onPress: onCancel, isDestructive: true },
  ];
  return () => showActions(actions, undefined, texts.cancel);
}
