// `npm run check`: types, style and format, in seconds.
import { spawnSync } from "node:child_process";
import { generate } from "./generate.mjs";
import { installPackages } from "./install.mjs";
import { root } from "./root.mjs";

export const CHECKS = [
  ["types", "tsc", []],
  ["style", "oxlint", ["--config=oxlint.config.mjs", "--deny-warnings"]],
  ["format", "oxfmt", ["--check", "."]],
];

const passes = ([, command, args]) =>
  spawnSync("npx", [command, ...args], { cwd: root, stdio: "inherit" }).status === 0;

if (process.argv[1] === import.meta.filename) {
  installPackages();
  generate();
  process.exit(CHECKS.every(passes) ? 0 : 1);
}
