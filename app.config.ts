import type { ExpoConfig } from "expo/config";
import installed from "./src/config/version.json";

const config: ExpoConfig = {
  name: "Zelmorant",
  slug: "zelmorant",
  scheme: "com.pellam.zelmorant",
  version: installed.version,
  orientation: "default",
  userInterfaceStyle: "light",
  platforms: ["android", "web"],
  android: { package: "com.pellam.zelmorant", versionCode: installed.build },
  web: { bundler: "metro", output: "single" },
  experiments: { reactCompiler: true },
};

export default config;
