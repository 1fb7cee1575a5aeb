// `npm test`: everything that must hold. Long, so the loops for daily work stand in the README.
import { spawn } from "node:child_process";
import { existsSync, mkdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { generate } from "./generate.mjs";
import { findJourneyBrowser, installPackages } from "./install.mjs";
import { root } from "./root.mjs";

installPackages();
const browser = findJourneyBrowser();
generate();

const RESULTS = join(root, "build/tests");
rmSync(RESULTS, { recursive: true, force: true });
mkdirSync(RESULTS, { recursive: true });
const unitResults = join(RESULTS, "unit.json");
const journeyResults = join(RESULTS, "journeys.json");
const phoneResults = join(RESULTS, "phone.json");

/** Runs a step and prints what it said at its end, so that steps side by side stay readable. */
async function run(title, command, args, environment = {}) {
  const start = Date.now();
  const output = [];
  const code = await new Promise((resolve) => {
    const child = spawn("npx", [command, ...args], {
      cwd: root,
      env: { ...process.env, FORCE_COLOR: "0", ...environment },
      stdio: ["ignore", "pipe", "pipe"],
    });
    child.stdout.on("data", (text) => output.push(text));
    child.stderr.on("data", (text) => output.push(text));
    child.on("close", resolve);
  });
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${code === 0 ? "ok    " : "FAILED"} ${title} (${seconds} s)`);
  if (code !== 0) console.log(Buffer.concat(output).toString());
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
  run("types", "tsc", []),
  run("style", "oxlint", ["--config=oxlint.config.mjs", "--deny-warnings"]),
  run("format", "oxfmt", ["--check", "."]),
  run("operations have their resolvers", "tsx", ["service/missingResolvers.ts"]),
  run("unit tests", "vitest", [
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
  run("native Android project", "tsx", ["scripts/makeAndroidProject.mjs"]),
]);
const journeys =
  checked.at(-1) &&
  (await run("journeys in the browser", "playwright", ["test", "--reporter=list,json"], {
    CHROMIUM: browser,
    PLAYWRIGHT_JSON_OUTPUT_FILE: journeyResults,
  }));
const phoneJourneys =
  built[1] &&
  (await run(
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
