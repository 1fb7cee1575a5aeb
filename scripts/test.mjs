// `npm test`: everything that must hold. Long, so the loops for daily work stand in the README.
import { existsSync, mkdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { build } from "./build.mjs";
import { CHECKS } from "./check.mjs";
import { generate } from "./generate.mjs";
import { findJourneyBrowser, installPackages } from "./install.mjs";
import { run } from "./run.mjs";

await installPackages();
// Where it is missing, that is told before the long part.
findJourneyBrowser();
await generate();

const RESULTS = "build/tests";
rmSync(RESULTS, { recursive: true, force: true });
mkdirSync(RESULTS, { recursive: true });
const unitResults = join(RESULTS, "unit.json");
const journeyResults = join(RESULTS, "journeys.json");
const phoneResults = join(RESULTS, "phone.json");

/** Prints what a step said at its end, so that steps side by side stay readable. */
async function runStep(title, command, args, environment) {
  const start = Date.now();
  const { code, output } = await run(command, args, { environment: { FORCE_COLOR: "0", ...environment } });
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${code === 0 ? "ok    " : "FAILED"} ${title} (${seconds} s)`);
  if (code !== 0) console.log(output);
  return code === 0;
}

async function makeBuild(platform) {
  const start = Date.now();
  try {
    await build(platform);
  } catch (error) {
    console.log(`FAILED build for ${platform}\n${error.message}`);
    return false;
  }
  console.log(`ok     build for ${platform} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  return true;
}

const [isWebBuilt, ...checked] = await Promise.all([
  makeBuild("web"),
  ...CHECKS.map((check) => runStep(...check)),
  runStep("operations have their resolvers", "tsx", ["service/missingResolvers.ts"]),
  runStep("unit tests", "vitest", [
    "run",
    "--reporter=default",
    "--reporter=json",
    `--outputFile=${unitResults}`,
  ]),
]);
const [isPhoneBuilt, ...builtForAndroid] = await Promise.all([
  makeBuild("phone"),
  makeBuild("android"),
  runStep("native Android project", "tsx", ["scripts/makeAndroidProject.mjs"]),
]);
const journeys =
  isWebBuilt &&
  (await runStep("journeys in the browser", "playwright", ["test", "--reporter=list,json"], {
    PLAYWRIGHT_JSON_OUTPUT_FILE: journeyResults,
  }));
const phoneJourneys =
  isPhoneBuilt &&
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
const reports = [journeyResults, phoneResults].flatMap((file) => read(file) ?? []);
const count = (outcome) => reports.reduce((sum, { stats }) => sum + stats[outcome], 0);
/** A report holds suites, which hold journeys and further suites. */
const findFlaky = ({ specs = [], suites = [] }) => [
  ...specs.filter(({ tests }) => tests.some(({ status }) => status === "flaky")),
  ...suites.flatMap(findFlaky),
];
const passed = (unit?.numPassedTests ?? 0) + count("expected") + count("flaky");
const failed = (unit?.numFailedTests ?? 0) + count("unexpected");
for (const { file, line, title } of reports.flatMap(findFlaky))
  console.log(`Passed only the second time, look into it: ${file}:${line} ${title}`);
const steps = [isWebBuilt, ...checked, isPhoneBuilt, ...builtForAndroid, journeys, phoneJourneys];
if (steps.includes(false)) console.log(`${steps.filter((isOk) => !isOk).length} steps failed, see above.`);
console.log(`${passed} passed, ${failed} failed`);
process.exit(steps.includes(false) ? 1 : 0);
