import { useRef, useState } from "react";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { isUploadingAnAttachment } from "#/data/upload/isUploadingAnAttachment";
import { useScreenLock } from "#/ui/containers/ScreenLock";

interface Options {
  /** The form's files, its picture among them. Sent too early, one that is on its way would count as removed. */
  attachments?: readonly (ClientAttachment | null | undefined)[] | null;
  /** For what is typed and picked on a screen: it takes nothing more in until the answer. */
  locksScreen?: boolean;
}

/**
 * Stands between a button and what it sends: a press does nothing while the last one is under way or a file is still
 * uploading, and works again afterwards, however that ended. How it ended, `runSingleMutation` tells.
 */
export function useSubmission({ attachments, locksScreen = false }: Options = {}) {
  const [submitting, setSubmitting] = useState(false);
  useScreenLock(locksScreen && submitting);
  // The state is too late for a tap that comes before the next frame.
  const isRunning = useRef(false);
  const isUploading = isUploadingAnAttachment(attachments ?? []);

  async function submit(action: () => Promise<unknown>): Promise<void> {
    if (isRunning.current || isUploading) return;
    isRunning.current = true;
    setSubmitting(true);
    await run(action).finally(() => {
      isRunning.current = false;
      setSubmitting(false);
    });
  }
  return { submitting, isUploading, canSubmit: !submitting && !isUploading, submit };
}

/** Makes a rejection of what the action throws before its first `await`. */
const run = async (action: () => Promise<unknown>) => action();
