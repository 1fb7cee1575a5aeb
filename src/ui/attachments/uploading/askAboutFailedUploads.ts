import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { i18n } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { retryRequests } from "#/ui/attachments/uploading/uploads";

export const hasFailedUpload = (files: readonly (ClientAttachment | null | undefined)[]): boolean =>
  files.some((file) => file?.status === "CANCELLED");

/**
 * What has no upload isn't sent, and may exist nowhere else. Resolves to whether to go on without it. `onRetry` is for
 * files whose tiles may not be on the screen.
 */
export const askAboutFailedUploads = (
  onRetry?: () => void,
  withScreen = (text: string) => text,
): Promise<boolean> =>
  new Promise((resolve) =>
    showAlert(withScreen(i18n.t("attachments::prompts.continueWithoutFiles")), undefined, [
      { text: i18n.t("actions.cancel"), style: "cancel", onPress: () => resolve(false) },
      { text: i18n.t("actions.continue"), style: "destructive", onPress: () => resolve(true) },
      // Last, where a hurried hand presses.
      {
        text: i18n.t("attachments::actions.retryUpload"),
        onPress() {
          retryRequests.call();
          onRetry?.();
          resolve(false);
        },
      },
    ]),
  );
