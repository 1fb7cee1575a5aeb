// `npm test`: everything that must hold. Long, so the loops for daily work stand in the README.
import { existsSync, mkdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { CHECKS } from "./check.mjs";
import { generate } from "./generate.mjs";
import { findJourneyBrowser, installPackages } from "./install.mjs";
import { root } from "./root.mjs";
import { run } from "./run.mjs";

installPackages();
const browser = findJourneyBrowser();
generate();

const RESULTS = join(root, "build/tests");
rmSync(RESULTS, { recursive: true, force: true });
mkdirSync(RESULTS, { recursive: true });
const unitResults = join(RESULTS, "unit.json");
const journeyResults = join(RESULTS, "journeys.json");
const phoneResults = join(RESULTS, "phone.json");

/** Prints what a step said at its end, so that steps side by side stay readable. */
async function runStep(title, command, args, environment) {
  const start = Date.now();
  const { code, output } = await run(command, args, { FORCE_COLOR: "0", ...environment });
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${code === 0 ? "ok    " : "FAILED"} ${title} (${seconds} s)`);
  if (code !== 0) console.log(output);
  return code === 0;
}

async function makeBuild(platform) {
  const start = Date.now();
  const { build } = await import("./build.mjs");
  try {
    await build(platform);
  } catch (error) {
    console.log(`FAILED build for ${platform}\n${error.message}`);
    return false;
  }
  console.log(`ok     build for ${platform} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  return true;
}

const checked = await Promise.all([
  ...CHECKS.map((check) => runStep(...check)),
  runStep("operations have their resolvers", "tsx", ["service/missingResolvers.ts"]),
  runStep("unit tests", "vitest", [
    "run",
    "--reporter=default",
    "--reporter=json",
    `--outputFile=${unitResults}`,
  ]),
  makeBuild("web"),
]);
const built = await Promise.all([
  makeBuild("android"),
  makeBuild("phone"),
  runStep("native Android project", "tsx", ["scripts/makeAndroidProject.mjs"]),
]);
const journeys =
  checked.at(-1) &&
  (await runStep("journeys in the browser", "playwright", ["test", "--reporter=list,json"], {
    CHROMIUM: browser,
    PLAYWRIGHT_JSON_OUTPUT_FILE: journeyResults,
  }));
const phoneJourneys =
  built[1] &&
  (await runStep(
    "journeys on the played phone",
    "playwright",
    ["test", "--config=phone", "--reporter=list,json"],
    {
      PLAYWRIGHT_JSON_OUTPUT_FILE: phoneResults,
    },
  ));

const read = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : undefined);
const unit = read(unitResults);
const count = (outcome) =>
  (read(journeyResults)?.stats[outcome] ?? 0) + (read(phoneResults)?.stats[outcome] ?? 0);
const passed = (unit?.numPassedTests ?? 0) + count("expected") + count("flaky");
const failed = (unit?.numFailedTests ?? 0) + count("unexpected");
if (count("flaky")) console.log(`${count("flaky")} journeys passed only the second time: look into them.`);
const steps = [...checked, ...built, journeys, phoneJourneys];
if (steps.includes(false)) console.log(`${steps.filter((isOk) => !isOk).length} steps failed, see above.`);
console.log(`${passed} passed, ${failed} failed`);
process.exit(steps.includes(false) ? 1 : 0);
