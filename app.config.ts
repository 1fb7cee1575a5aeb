import { copyFileSync, mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
  withSettingsGradle,
} from "expo/config-plugins";
import installed from "./src/platform/version.json";

const ACCENT = "#1887fc";

/** Where set, the deep-link service is built in. */
const deepLinksKey = process.env.EXPO_PUBLIC_DEEP_LINKS_KEY;

/**
 * The deep-link service's own domain: its links open in the app. Never that of the maintenance service, or its files and
 * web pages would come back to the app, which can't show them.
 */
const deepLinksHost = process.env.EXPO_PUBLIC_DEEP_LINKS_HOST;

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

/**
 * For a change that isn't named, Android makes a new window, which leads people away from their forms. React Native
 * follows a new text size by itself, and nothing depends on the arrow keys that a keyboard or barcode scanner brings along.
 */
const withLastingWindow: ConfigPlugin = (app) =>
  withAndroidManifest(app, (project) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    attributes["android:configChanges"] += "|fontScale|navigation";
    return project;
  });

/** Newer systems copy an app's data to the person's next device, even where the app allows no backups. */
const withoutTransfer: ConfigPlugin = (app) => {
  const exclusions = ["root", "file", "database", "sharedpref"]
    .map((domain) => `<exclude domain="${domain}" path="."/>`)
    .join("");
  const rules = `<data-extraction-rules><device-transfer>${exclusions}</device-transfer></data-extraction-rules>`;
  const withRules = withDangerousMod(app, [
    "android",
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, "app/src/main/res/xml");
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, "data_extraction_rules.xml"), rules);
      return project;
    },
  ]);
  return withAndroidManifest(withRules, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$["android:dataExtractionRules"] = "@xml/data_extraction_rules";
    return project;
  });
};

/** The file says what it does otherwise, and why. */
const withHttpClient: ConfigPlugin = (app) => {
  const withSource = withDangerousMod(app, [
    "android",
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, "app/src/main/java/com/pellam/zelmorant");
      mkdirSync(folder, { recursive: true });
      copyFileSync("src/platform/network/HttpClient.java", join(folder, "HttpClient.java"));
      return project;
    },
  ]);
  return withMainApplication(withSource, (project) => {
    project.modResults.contents = project.modResults.contents.replace(
      "super.onCreate()",
      "$&\n    HttpClient.install()",
    );
    return project;
  });
};

/** Expo chooses it only after React Native has coloured the system's bars as on a dark phone. */
const withLightMode: ConfigPlugin = (app) =>
  withMainApplication(app, (project) => {
    project.modResults.contents = project.modResults.contents
      .replace(
        "import android.content.res.Configuration",
        "$&\nimport androidx.appcompat.app.AppCompatDelegate",
      )
      .replace(
        "super.onCreate()",
        "$&\n    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)",
      );
    return project;
  });

/**
 * Where Android replaces the window, Expo tells React Native of the old one's end only after the new one has begun: the new
 * one would have no camera and no gallery. And on Android 12 and 13, Expo forgets to take the splash screen away if the
 * person leaves while it is shown; Expo 58 doesn't.
 */
const withMendedWindow: ConfigPlugin = (app) =>
  withMainActivity(app, (project) => {
    project.modResults.contents = project.modResults.contents.replace(
      "ReactActivity() {",
      `$&
  override fun onDestroy() {
    (application as MainApplication).reactHost.onHostDestroy(this)
    super.onDestroy()
  }

  override fun onStop() {
    super.onStop()
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      SplashScreenManager.setSplashScreenOptions(expo.modules.splashscreen.SplashScreenOptions())
    }
  }
`,
    );
    return project;
  });

/** From Android 15 on, texts would be broken into lines otherwise than React Native has measured them, and lose their end. */
const withWholeTexts: ConfigPlugin = (app) =>
  withAndroidStyles(app, (project) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    const item = { parent, name: "android:useBoundsForWidth", value: "false", add: true };
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, item);
    return project;
  });

const withBuildSettings: ConfigPlugin = (app) =>
  withGradleProperties(app, (project) => {
    const set = (name: string, value: string) =>
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(project.modResults, name, value);
    // With Expo's own limits, release builds run out of memory while Android's lint reads all libraries.
    set("org.gradle.jvmargs", "-Xmx4096m -XX:MaxMetaspaceSize=1536m");
    // The push library would bring a module for the device's location, which the app never asks for.
    set("onesignal.disableLocation", "true");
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

/**
 * Where Android has ended the app, the old window opens again, and before it resumes it gets the new intent of the icon,
 * link or notification. The deep-link library crashes on one so early, and reads the window's own as it resumes.
 */
const withEarlyIntents: ConfigPlugin = (app) =>
  withMainActivity(app, (project) => {
    const code = `
  override fun onResume() {
    super.onResume()
    hasResumed = true
  }

  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    if (hasResumed) super.onNewIntent(intent)
  }
}

/** Of the process, not the window: so does the library count. */
private var hasResumed = false
`;
    project.modResults.contents = project.modResults.contents.replace(/\}\s*$/, code);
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
    // Drafts and offline work would be sent from two devices. See also `withoutTransfer`.
    allowBackup: false,
    permissions: ["CAMERA", "POST_NOTIFICATIONS", "READ_CONTACTS"],
    blockedPermissions: [
      "android.permission.RECORD_AUDIO",
      "android.permission.SYSTEM_ALERT_WINDOW",
      "android.permission.WRITE_CONTACTS",
    ],
    intentFilters:
      deepLinksKey && deepLinksHost
        ? [
            {
              action: "VIEW",
              autoVerify: true,
              data: [{ scheme: "https", host: deepLinksHost }],
              category: ["BROWSABLE", "DEFAULT"],
            },
          ]
        : [],
  },
  plugins: [
    ["expo-splash-screen", { image: "./assets/app/splash.png", imageWidth: 160, backgroundColor: ACCENT }],
    ["expo-secure-store", { configureAndroidBackup: false }],
    ["expo-camera", { microphonePermission: false, recordAudioAndroid: false }],
    ["expo-image-picker", { microphonePermission: false }],
    ["expo-media-library", { granularPermissions: [], isAccessMediaLocationEnabled: false }],
    // None of the app's languages runs from right to left. Mirrored, the photo viewer would show only its first picture.
    ["expo-localization", { supportsRTL: false }],
    ...(deepLinksKey
      ? [["@config-plugins/react-native-branch", { apiKey: deepLinksKey }] satisfies [string, object]]
      : []),
  ],
  experiments: { reactCompiler: true },
};

const plugins = [
  withLastingWindow,
  withMendedWindow,
  withWholeTexts,
  withLightMode,
  withHttpClient,
  withAddressQueries,
  withoutTransfer,
  withBuildSettings,
  deepLinksKey ? withEarlyIntents : withoutDeepLinks,
];

export default plugins.reduce((app, plugin) => plugin(app), config);
