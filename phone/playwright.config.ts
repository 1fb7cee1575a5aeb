import { join } from "node:path";
import { defineConfig } from "@playwright/test";
import browser from "../playwright.config";

/** Reads what all others have drawn. A run of some files leaves it out; asked for alone, it runs them all first. */
const LAST = "everyScreen.spec.ts";

/** Journeys on the played phone. They take the runner and the service of those in the browser, and no browser. */
export default defineConfig({
  ...browser,
  testDir: ".",
  globalSetup: "./prepare.mjs",
  outputDir: join(process.env.BUILD_DIR || join(__dirname, "../build"), "tests/phone"),
  use: {},
  projects: [
    { name: "phone", testIgnore: LAST },
    { name: "afterwards", testMatch: LAST, dependencies: ["phone"] },
  ],
});
