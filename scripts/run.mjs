import { spawn } from "node:child_process";
import { root } from "./root.mjs";

/** Runs a package's command in the project's folder. Resolves its exit code and all that it said. */
export async function run(command, args, environment = {}) {
  const output = [];
  const code = await new Promise((resolve) => {
    const child = spawn("npx", [command, ...args], {
      cwd: root,
      env: { ...process.env, ...environment },
      stdio: ["ignore", "pipe", "pipe"],
    });
    child.stdout.on("data", (text) => output.push(text));
    child.stderr.on("data", (text) => output.push(text));
    child.on("close", resolve);
  });
  return { code, output: Buffer.concat(output).toString() };
}
