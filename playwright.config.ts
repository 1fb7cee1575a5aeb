import { join } from "node:path";
import { defineConfig } from "@playwright/test";

// Services repeat work by the clock of their people.
process.env.TZ = "America/New_York";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./e2e/prepare.mjs",
  outputDir: join(process.env.BUILD_DIR || "build", "tests/journeys"),
  // Each worker has a service of its own, so journeys don't meet.
  fullyParallel: true,
  workers: 5,
  // Journeys don't measure: these only end what hangs, and allow for a machine that stalls for seconds.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  forbidOnly: !!process.env.CI,
  // `npm test` names those that needed it.
  retries: process.env.CI ? 1 : 0,
  use: {
    viewport: { width: 412, height: 915 },
    locale: "en-US",
    timezoneId: process.env.TZ,
    hasTouch: true,
    // Recording slows every journey down; `--trace on` asks for it.
    trace: "on-first-retry",
    screenshot: "only-on-failure",
    launchOptions: {
      // Found before the first journey.
      executablePath: process.env.CHROMIUM,
      args: [
        "--use-fake-device-for-media-stream",
        "--use-fake-ui-for-media-stream",
        // A journey ends before code that is compiled once more, to run faster, has made up for that.
        "--js-flags=--no-maglev --no-turbofan",
      ],
    },
  },
});
