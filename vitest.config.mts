import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";
import app from "./vite.config.mts";

const { resolve } = app({ command: "serve", mode: "test" });

/** Unit tests see the app as the browser does. */
export default defineConfig({
  resolve: {
    ...resolve,
    alias: [
      {
        find: /^#\/i18n\/languages\/english$/,
        replacement: fileURLToPath(new URL("src/i18n/languages/englishForTests.ts", import.meta.url)),
      },
      ...resolve.alias,
      // Its packages load this file too: two copies refuse each other's schemas.
      { find: /^graphql$/, replacement: "graphql/index.js" },
    ],
  },
  define: { __DEV__: "true" },
  test: {
    include: ["src/**/*.test.{ts,tsx}", "service/**/*.test.ts"],
    environment: "happy-dom",
    silent: "passed-only",
    // Loading a language's texts takes a machine with much else to do longer than the five seconds given.
    testTimeout: 30_000,
    server: { deps: { inline: [/react-native/, /expo/] } },
  },
});
