import { getStringAsync, setStringAsync } from "expo-clipboard";

export const Clipboard = {
  getString: (): Promise<string> => getStringAsync(),
  setString(text: string): void {
    // Browsers refuse where the page isn't in front; the text then stays to be copied by hand.
    setStringAsync(text).catch(() => {});
  },
};
