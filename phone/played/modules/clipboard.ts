import type { Player } from "../Player";

export const clipboard: Player = ({ device }) => ({
  expoModules: {
    ExpoClipboard: {
      getStringAsync: async () => device.clipboard,
      async setStringAsync(text: string) {
        device.clipboard = text;
        return true;
      },
    },
  },
});
