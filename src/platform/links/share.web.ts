import { Clipboard } from "#/platform/device/clipboard";
import { showAlert } from "#/platform/controls/showAlert";
import type { Shared } from "./share.ts";

/** Browsers without a share sheet put the address on the clipboard and say so. */
export async function share({ message, url, subject }: Shared): Promise<void> {
  // The message may be the address itself, which needn't stand there twice.
  const data = { title: subject, text: message === url ? undefined : message, url };
  if (!("share" in navigator) || !navigator.canShare(data)) {
    Clipboard.setString(url);
    showAlert(subject, `Copied to the clipboard:\n${url}`);
    return;
  }
  try {
    await navigator.share(data);
  } catch (error) {
    if (!(error instanceof DOMException && error.name === "AbortError")) throw error;
  }
}
