// Installs what is missing, so that a fresh clone needs nothing but Node.js.
import { execFileSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { root } from "./root.mjs";

const STAMP = join(root, "node_modules/.cache/installed");

/** Ends the script with one sentence that says what to do. */
export function stopWith(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** The packages of the lock file, once for each of its states. */
export function installPackages() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stopWith(`This needs Node.js 20.19 or later, and found ${process.version}: install it from nodejs.org.`);
  }
  const lock = createHash("sha256")
    .update(readFileSync(join(root, "package-lock.json")))
    .digest("hex");
  if (existsSync(STAMP) && readFileSync(STAMP, "utf8") === lock) return;
  console.error("Installing packages…");
  try {
    // `ci` empties the folder first: too much where only a few packages are new.
    const command = existsSync(join(root, "node_modules")) ? "install" : "ci";
    execFileSync("npm", [command, "--loglevel=error"], { cwd: root, stdio: ["ignore", 2, 2] });
  } catch {
    stopWith("The packages couldn't be installed: see npm's message above, then try again.");
  }
  mkdirSync(join(STAMP, ".."), { recursive: true });
  writeFileSync(STAMP, lock);
}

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
