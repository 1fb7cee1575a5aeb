import { build } from "../scripts/build.mjs";
import { findJourneyBrowser } from "../scripts/install.mjs";

/** Journeys walk through the code that is there, not through the last build. */
export default async function prepare() {
  process.env.CHROMIUM = findJourneyBrowser();
  await build("web");
}
