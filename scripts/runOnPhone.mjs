// Builds the app with Android's SDK, and installs it on the phone or emulator that is connected.
import { spawn, spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { homedir } from "node:os";
import { join } from "node:path";
import { generateAndroidProject } from "./expo.mjs";
import { stopWith } from "./root.mjs";

/** Inside the folder, so that it goes when somebody else makes the folder anew, as `npm test` does. */
const STAMP = "android/.made";

const succeeds = (command, args) => spawnSync(command, args, { stdio: "ignore" }).status === 0;

/** The host and the keys are written into the native project: one made with others must not be built. */
function makeProject() {
  const hash = createHash("sha256");
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
  hash.update(JSON.stringify(settings.toSorted()));
  for (const file of ["app.config.ts", "package-lock.json", "src/platform/version.json"]) {
    hash.update(readFileSync(file));
  }
  const made = hash.digest("hex");
  if (existsSync(STAMP) && readFileSync(STAMP, "utf8") === made) return;
  if (!generateAndroidProject()) stopWith("The Android project couldn't be made: see Expo's message above.");
  writeFileSync(STAMP, made);
}

/** Of the one that Gradle takes. From 24 on, it fails at React Native's C++ code. */
function getJavaVersion() {
  const { JAVA_HOME } = process.env;
  return spawnSync(JAVA_HOME ? join(JAVA_HOME, "bin/java") : "java", ["-version"], { encoding: "utf8" })
    .stderr;
}

const getAdb = (sdk) => join(sdk, "platform-tools/adb");

function findSdk() {
  const { ANDROID_HOME, ANDROID_SDK_ROOT } = process.env;
  const usual = ["Library/Android/sdk", "Android/Sdk"].map((folder) => join(homedir(), folder));
  return (
    [ANDROID_HOME, ANDROID_SDK_ROOT, ...usual].find((sdk) => sdk && existsSync(getAdb(sdk))) ??
    stopWith(
      "This needs Android's SDK with its adb: install Android Studio, or name the SDK's folder in ANDROID_HOME.",
    )
  );
}

/**
 * With the settings that the environment holds. Ends the process when Expo ends.
 * The phone finds `servicePort` of this computer at an address of its own.
 */
export function runOnPhone(variant, servicePort) {
  makeProject();
  const sdk = findSdk();
  if (!/version "(17|21)\b/.test(getJavaVersion())) {
    stopWith("This needs Java 17 or 21: install it, or name its folder in JAVA_HOME.");
  }
  if (
    !succeeds(
      getAdb(sdk),
      servicePort ? ["reverse", `tcp:${servicePort}`, `tcp:${servicePort}`] : ["get-state"],
    )
  ) {
    stopWith("This needs exactly one phone or emulator: connect it, with USB debugging on.");
  }
  // A release carries its own bundle.
  const options = variant === "release" ? ["--no-bundler"] : [];
  const expo = spawn("npx", ["expo", "run:android", "--variant", variant, ...options], {
    stdio: "inherit",
    // Gradle looks nowhere else for it.
    env: { ...process.env, ANDROID_HOME: sdk, EXPO_NO_TELEMETRY: "1" },
  });
  expo.on("close", (status) => process.exit(status ?? 1));
}
