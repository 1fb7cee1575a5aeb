// Generates the native Android project from the app's configuration, and holds it against what the app relies on.
import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { generateAndroidProject } from "./expo.mjs";

if (!generateAndroidProject()) process.exit(1);

const main = "android/app/src/main";
const code = join(main, "java/com/pellam/zelmorant");
const activity = readFileSync(join(code, "MainActivity.kt"), "utf8");
const application = readFileSync(join(code, "MainApplication.kt"), "utf8");
const manifest = readFileSync(join(main, "AndroidManifest.xml"), "utf8");
const gradle = readFileSync("android/app/build.gradle", "utf8");
const properties = readFileSync("android/gradle.properties", "utf8");
const settings = readFileSync("android/settings.gradle", "utf8");

const expected = {
  "the application's id": gradle.includes("applicationId 'com.pellam.zelmorant'"),
  "the permission to use the camera": manifest.includes('"android.permission.CAMERA"'),
  "the permission to notify": manifest.includes('"android.permission.POST_NOTIFICATIONS"'),
  "no permission to record sound": manifest.includes('RECORD_AUDIO" tools:node="remove"'),
  "no permission to change contacts": manifest.includes('WRITE_CONTACTS" tools:node="remove"'),
  "the filter for the app's own links": manifest.includes('<data android:scheme="com.pellam.zelmorant"/>'),
  "the filter for web links exactly where it follows them":
    manifest.includes('android:autoVerify="true"') === !!process.env.EXPO_PUBLIC_DEEP_LINKS_KEY,
  "the leave to ask for maps, calls, texts and mail": ["geo", "tel", "sms", "mailto"].every((scheme) =>
    new RegExp(`android:scheme="${scheme}"[^]*</queries>`).test(manifest),
  ),
  "the window that tells React Native of its end in time, and takes the splash screen away": [
    ".onHostDestroy(this)",
    "setSplashScreenOptions",
  ].every((text) => activity.includes(text)),
  "texts that break as they were measured": readFileSync(
    join(main, "res/values/styles.xml"),
    "utf8",
  ).includes("useBoundsForWidth"),
  "the light mode from the start": application.includes("MODE_NIGHT_NO"),
  "the push library without its location module": properties.includes("onesignal.disableLocation=true"),
  "the deep-link library exactly where it has a key": ["expoAutolinking.exclude", "'--exclude'"].every(
    (text) => settings.includes(text) === !process.env.EXPO_PUBLIC_DEEP_LINKS_KEY,
  ),
  "the window that keeps early intents from that library":
    activity.includes("onNewIntent") === !!process.env.EXPO_PUBLIC_DEEP_LINKS_KEY,
  "the rules that keep unsent work on its device":
    manifest.includes('android:allowBackup="false"') &&
    manifest.includes('android:dataExtractionRules="@xml/data_extraction_rules"') &&
    /<device-transfer>.*domain="file".*domain="database"/.test(
      readFileSync(join(main, "res/xml/data_extraction_rules.xml"), "utf8"),
    ),
  "the client that sends each change only once":
    existsSync(join(code, "HttpClient.java")) && application.includes("HttpClient.install()"),
  "the icon": existsSync(join(main, "res/mipmap-xxxhdpi/ic_launcher_foreground.webp")),
  "the splash screen": existsSync(join(main, "res/drawable-xxxhdpi/splashscreen_logo.png")),
};
const missing = Object.keys(expected).filter((what) => !expected[what]);
if (missing.length > 0) {
  console.error(`The Android project lacks ${missing.join(", ")}.`);
  process.exit(1);
}
