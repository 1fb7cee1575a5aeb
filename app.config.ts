import type { ExpoConfig } from "expo/config";
import {
  type ConfigPlugin,
  withAndroidManifest,
  withGradleProperties,
  withSettingsGradle,
} from "expo/config-plugins";
import installed from "./src/platform/version.json";

const ACCENT = "#1887fc";

/** The links of this host open in the app. */
const host = process.env.EXPO_PUBLIC_HOST || "app.zelmorant.example";

/** Where set, the deep-link service is built in. */
const deepLinksKey = process.env.EXPO_PUBLIC_DEEP_LINKS_KEY;

/** Android admits that another app opens a kind of address only where the manifest names the kind. */
const withAddressQueries: ConfigPlugin = (app) =>
  withAndroidManifest(app, (project) => {
    const intent = ["http", "geo", "tel", "sms", "mailto", "market"].map((scheme) => ({
      action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
      data: [{ $: { "android:scheme": scheme } }],
    }));
    project.modResults.manifest.queries.push({ intent });
    return project;
  });

/** The push library would bring a module for the device's location, which the app never asks for. */
const withoutPushLocation: ConfigPlugin = (app) =>
  withGradleProperties(app, (project) => {
    project.modResults.push({ type: "property", key: "onesignal.disableLocation", value: "true" });
    return project;
  });

/** Once it is linked, the deep-link library starts with the app, whether it has a key or not. */
const withoutDeepLinks: ConfigPlugin = (app) =>
  withSettingsGradle(app, (project) => {
    // Expo's modules and React Native's are linked apart.
    project.modResults.contents = project.modResults.contents
      .replace(
        "expoAutolinking.useExpoModules()",
        "expoAutolinking.exclude = ['@config-plugins/react-native-branch']\n$&",
      )
      .replace("expoAutolinking.rnConfigCommand", "$& + ['--exclude', 'react-native-branch']");
    return project;
  });

const config: ExpoConfig = {
  name: "Zelmorant",
  slug: "zelmorant",
  scheme: "com.pellam.zelmorant",
  version: installed.version,
  orientation: "default",
  userInterfaceStyle: "light",
  icon: "./assets/app/icon.png",
  platforms: ["android"],
  android: {
    package: "com.pellam.zelmorant",
    versionCode: installed.build,
    adaptiveIcon: {
      foregroundImage: "./assets/app/adaptive-icon.png",
      monochromeImage: "./assets/app/monochrome-icon.png",
      backgroundColor: ACCENT,
    },
    // The system's backup would carry drafts and offline work to other devices.
    allowBackup: false,
    permissions: ["CAMERA", "POST_NOTIFICATIONS", "READ_CONTACTS"],
    blockedPermissions: [
      "android.permission.RECORD_AUDIO",
      "android.permission.SYSTEM_ALERT_WINDOW",
      "android.permission.WRITE_CONTACTS",
    ],
    intentFilters: [
      {
        action: "VIEW",
        autoVerify: true,
        data: [{ scheme: "https", host }],
        category: ["BROWSABLE", "DEFAULT"],
      },
    ],
  },
  plugins: [
    ["expo-splash-screen", { image: "./assets/app/splash.png", imageWidth: 160, backgroundColor: ACCENT }],
    ["expo-secure-store", { configureAndroidBackup: false }],
    ["expo-camera", { microphonePermission: false, recordAudioAndroid: false }],
    ["expo-image-picker", { microphonePermission: false }],
    ["expo-media-library", { granularPermissions: ["photo"], isAccessMediaLocationEnabled: false }],
    "expo-localization",
    ...(deepLinksKey
      ? [["@config-plugins/react-native-branch", { apiKey: deepLinksKey }] satisfies [string, object]]
      : []),
  ],
  experiments: { reactCompiler: true },
};

export default withAddressQueries(withoutPushLocation(deepLinksKey ? config : withoutDeepLinks(config)));
