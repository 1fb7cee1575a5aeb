import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";

const src = fileURLToPath(new URL("src", import.meta.url));

/** Unit tests see the app as the browser does: files ending in .web come first. */
export default defineConfig({
  resolve: {
    alias: [
      { find: /^#\//, replacement: `${src}/` },
      { find: /^react-native$/, replacement: "react-native-web" },
      // Its packages load this file too: two copies refuse each other's schemas.
      { find: /^graphql$/, replacement: "graphql/index.js" },
      // Its main file knows phones only.
      { find: /^react-native-svg$/, replacement: "react-native-svg/lib/module/index.js" },
    ],
    extensions: [".web.tsx", ".web.ts", ".web.js", ".tsx", ".ts", ".mjs", ".js", ".json"],
  },
  define: { __DEV__: "true" },
  test: {
    include: ["src/**/*.test.{ts,tsx}", "service/**/*.test.ts"],
    environment: "happy-dom",
    server: { deps: { inline: [/react-native/, /expo/] } },
  },
});
