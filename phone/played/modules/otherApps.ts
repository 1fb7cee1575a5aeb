import { opensInApp } from "../opensInApp";
import { announcing, type Player } from "../Player";

/** Links, the share sheet and the browser. No other app opens: the journey reads what was asked for. */
export const otherApps: Player = (app) => ({
  modules: {
    IntentAndroid: {
      ...announcing,
      getInitialURL: async () => app.device.initialUrl,
      canOpenURL: async () => true,
      async openURL(url: string) {
        // Android opens nothing for an app that is away, and throws nothing.
        if (!app.isInFront) return;
        app.ask(opensInApp(app.device.toPublic(url)) ? "openOwnApp" : "openURL", url);
      },
      openSettings: async () => app.ask("openSettings"),
    },
    ShareModule: {
      async share(content: object) {
        app.ask("share", content);
        return { action: "sharedAction" };
      },
    },
  },
  expoModules: {
    ExpoLinking: { getLinkingURL: () => app.device.initialUrl },
    ExpoWebBrowser: {
      async openBrowserAsync(url: string) {
        app.ask("openBrowser", url);
        return { type: "opened" };
      },
    },
  },
});
