import type { ClientAttachmentStatus } from "#/data/upload/ClientAttachment";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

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
  const { showActionSheetWithOptions } = useActionSheet();
  return () => {
    const choices = [
      ...(status === "CANCELLED" ? [{ text: texts.retry, run: onRetry }] : []),
      ...(status === "CANCELLED" ? [{ text: texts.remove, run: onCancel, isDestructive: true }] : []),
      ...(status === "UPLOADING" ? [{ text: texts.stop, run: onCancel, isDestructive: true }] : []),
      { text: texts.cancel, run: () => {} },
    ];
    showActionSheetWithOptions(
      {
        title: "",
        options: choices.map(({ text }) => text),
        cancelButtonIndex: choices.length - 1,
        destructiveButtonIndex: choices.findIndex((choice) => "isDestructive" in choice),
      },
      (index) => choices[index]?.run(),
    );
  };
}
