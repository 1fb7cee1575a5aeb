import { fileURLToPath } from "node:url";

/** Ends the script with one sentence that says what to do. */
export function stopWith(sentence) {
  console.error(sentence);
  process.exit(1);
}

const [major, minor] = process.versions.node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  stopWith(`This needs Node.js 20.19 or later, and found ${process.version}: install it from nodejs.org.`);
}
if (process.platform === "win32") stopWith("This runs on Linux and macOS: on Windows, use it in WSL.");

/** The project's folder. Each script works in it, wherever it was started. */
export const root = fileURLToPath(new URL("..", import.meta.url)).replace(/\/$/, "");
process.chdir(root);
