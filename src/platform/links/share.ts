import { Share } from "react-native";

export interface Shared {
  message: string;
  url: string;
  /** Subject of a mail, and title of the sheet. */
  subject: string;
}

/** Opens the system's share sheet. Closing it without a choice is no failure. */
export async function share({ message, url, subject }: Shared): Promise<void> {
  await Share.share({ message, url }, { subject, dialogTitle: subject });
}
