import { spawnSync } from "node:child_process";

/** Expo asks the network for newer versions otherwise. */
export const EXPO_ENVIRONMENT = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" };

/** Generates the native Android project from the app's configuration. Tells whether it could. */
export const generateAndroidProject = () =>
  spawnSync("npx", ["expo", "prebuild", "--platform", "android", "--no-install", "--clean"], {
    stdio: "inherit",
    env: { ...process.env, ...EXPO_ENVIRONMENT },
  }).status === 0;
