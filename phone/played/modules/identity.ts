import installed from "../../../src/platform/version.json";
import type { Player } from "../Player";

/** What the app and the device are called, and the language that it speaks. */
export const identity: Player = ({ device }) => ({
  expoModules: {
    ExpoApplication: {
      nativeApplicationVersion: installed.version,
      nativeBuildVersion: String(installed.build),
      androidId: "0123456789abcdef",
    },
    ExpoDevice: { deviceName: device.name, modelName: "Played", deviceType: 1 },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: device.locale, regionCode: device.locale.slice(-2) }],
      getCalendars: () => [],
    },
    ExponentConstants: { manifest: '{"scheme":"com.pellam.zelmorant"}', executionEnvironment: "bare" },
  },
});
