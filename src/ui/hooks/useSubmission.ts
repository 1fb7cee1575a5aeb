import { useRef, useState } from "react";
import { store } from "#/data/store/store";
import { showToast } from "#/data/store/toast";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { isUploadingAnAttachment } from "#/data/upload/isUploadingAnAttachment";
import { i18n } from "#/i18n/i18n";
import { askAboutFailedUploads, hasFailedUpload } from "#/ui/attachments/uploading/askAboutFailedUploads";
import { useScreenLock } from "#/ui/containers/ScreenLock";
import { useIsChoiceRunning } from "#/ui/sheets/ActionSheetProvider";

interface Options {
  /** The form's files and its picture. A file that is still uploading would be saved as if it had been removed. */
  attachments?: readonly (ClientAttachment | null | undefined)[] | null;
  /** For forms that fill a screen: nothing can be typed or tapped on it until the answer comes. */
  locksScreen?: boolean;
}

/**
 * Stands between a button and what it sends. A press does nothing while the last one is being sent, or a file is still
 * being picked or uploaded, which it tells; after that the button works again, whether sending succeeded or not
 * (`runSingleMutation` tells which). If an upload has failed, the person decides first.
 */
export function useSubmission({ attachments, locksScreen = false }: Options = {}) {
  const [submitting, setSubmitting] = useState(false);
  useScreenLock(locksScreen && submitting);
  // `submitting` changes only with the next render, and a second tap may come before it.
  const isRunning = useRef(false);
  const isPicking = useIsChoiceRunning();
  const isUploading = isPicking || isUploadingAnAttachment(attachments ?? []);

  async function submit(action: () => Promise<unknown>): Promise<void> {
    if (isRunning.current) return;
    // Not every button can be seen to wait for it.
    if (isUploading) return void store.dispatch(showToast({ message: i18n.t("loading") }));
    isRunning.current = true;
    setSubmitting(true);
    const send = async () => (await askAboutFailedUploads()) && action();
    await run(hasFailedUpload(attachments ?? []) ? send : action).finally(() => {
      isRunning.current = false;
      setSubmitting(false);
    });
  }
  return { submitting, isUploading, canSubmit: !submitting && !isUploading, submit };
}

/**
 * Also turns an error before the action's first `await` into a rejection. With it, `finally` can follow the call: the
 * React Compiler skips functions with `try … finally`.
 */
const run = async (action: () => Promise<unknown>) => action();
