// Installs what is missing, so that a fresh clone needs nothing but Node.js.
import { execFileSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { alone } from "./alone.mjs";
import { stopWith } from "./root.mjs";
import { run } from "./run.mjs";

const STAMP = "node_modules/.cache/installed";

/** The packages of the lock file, once for each of its states. */
export const installPackages = () =>
  alone("build/install.lock", async () => {
    const lock = createHash("sha256").update(readFileSync("package-lock.json")).digest("hex");
    const installed =
      existsSync(STAMP) && existsSync("node_modules/.bin/vite") && readFileSync(STAMP, "utf8");
    if (installed === lock) return;
    console.error("Installing packages…");
    rmSync(STAMP, { force: true });
    // `ci` empties the folder first: too much where only a few packages are new, right after an interruption.
    const command = installed ? "install" : "ci";
    const { code } = await run("npm", [command, "--loglevel=error"], { isShown: true });
    if (code !== 0) stopWith("The packages couldn't be installed: see npm's message above, then try again.");
    mkdirSync(dirname(STAMP), { recursive: true });
    writeFileSync(STAMP, lock);
  });

const isOnPath = (command) => {
  try {
    return execFileSync("which", [command], { encoding: "utf8", stdio: ["ignore", "pipe", "ignore"] }).trim();
  } catch {
    return "";
  }
};

/** Installs a Debian package where that is possible: in CI. */
function installWithApt(name) {
  if (!isOnPath("apt-get") || process.getuid?.() !== 0) return;
  console.error(`Installing ${name}…`);
  const options = {
    stdio: ["ignore", "ignore", 2],
    env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
  };
  execFileSync("apt-get", ["update", "-qq"], options);
  execFileSync(
    "apt-get",
    ["install", "-y", "-qq", "--no-install-recommends", name, "fonts-liberation"],
    options,
  );
}

const findChromium = () =>
  process.env.CHROMIUM || isOnPath("chromium") || isOnPath("google-chrome") || isOnPath("chromium-browser");

/** The path of a Chromium: the one that CHROMIUM names, one on the PATH, or Debian's, installed now. */
export function findBrowser() {
  if (!findChromium()) installWithApt("chromium");
  return (
    findChromium() ||
    stopWith("The tests need Chromium: install it, or name its path in the variable CHROMIUM.")
  );
}

const SHELL = "chromium-headless-shell";

/** For journeys: Chromium without a browser's windows around it, which it would draw anew for each of them. */
export function findJourneyBrowser() {
  if (!process.env.CHROMIUM && !isOnPath(SHELL)) installWithApt(SHELL);
  return process.env.CHROMIUM || isOnPath(SHELL) || findBrowser();
}
