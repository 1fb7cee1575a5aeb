import { Share } from "react-native";
import { waitUntilActive } from "#/platform/device/appState";
import { isIOS } from "#/platform/device/device";

export interface Shared {
  message: string;
  url: string;
  /** Subject of a mail, and title of the sheet. */
  subject: string;
}

/** Opens the system's share sheet. Closing it without a choice is no failure. */
export async function share({ message, url, subject }: Shared): Promise<void> {
  // Android shares the message alone, and takes the title as the subject.
  const whole = message.includes(url) ? message : `${message}\n${url}`.trim();
  const content = isIOS ? { message, url } : { title: subject, message: whole };
  await waitUntilActive();
  await Share.share(content, { subject, dialogTitle: subject });
}
