import { showAlert } from "#/platform/controls/showAlert";
import { Clipboard } from "#/platform/device/clipboard";
import { openUrl } from "#/ui/links/openUrl";

/** Opens the address in its app. If there is none, the contact is copied, and an alert says so. */
export async function openOrCopy(
  url: string,
  contact: string,
  [title, message]: [title: string, message: string],
): Promise<void> {
  try {
    await openUrl(url);
  } catch {
    Clipboard.setString(contact);
    showAlert(title, message);
  }
}
