import { spawn } from "node:child_process";
import { root } from "./root.mjs";

const SIGNALS = ["SIGINT", "SIGTERM", "SIGHUP"];

const running = new Set();
const exit = () => process.exit(1);

// What went on unseen would write into the files of the next start.
process.on("exit", () => {
  for (const { pid } of running) process.kill(-pid, "SIGKILL");
});
// When npm ends, it leaves its script behind.
const parent = process.ppid;
setInterval(() => {
  if (process.ppid !== parent) exit();
}, 500).unref();

/**
 * Runs a command, also one of a package. Resolves its exit code and all that it said; if `isShown`, that goes to the
 * terminal instead. The command ends with the script.
 */
export async function run(command, args, { environment = {}, isShown = false } = {}) {
  const output = [];
  const code = await new Promise((resolve) => {
    const child = spawn(command, args, {
      env: { ...process.env, PATH: `${root}/node_modules/.bin:${process.env.PATH}`, ...environment },
      stdio: ["ignore", ...(isShown ? [2, 2] : ["pipe", "pipe"])],
      // In a group with all that it starts itself.
      detached: true,
    });
    if (child.pid) running.add(child);
    for (const signal of SIGNALS) process.on(signal, exit);
    const end = (result) => {
      running.delete(child);
      for (const signal of SIGNALS) process.off(signal, exit);
      resolve(result);
    };
    child.stdout?.on("data", (text) => output.push(text));
    child.stderr?.on("data", (text) => output.push(text));
    child.on("error", ({ message }) => {
      output.push(Buffer.from(message));
      end(1);
    });
    child.on("close", end);
  });
  return { code, output: Buffer.concat(output).toString() };
}
