// `npm run check`: types, style and format, in seconds.
import { spawnSync } from "node:child_process";
import { generate } from "./generate.mjs";
import { installPackages } from "./install.mjs";

export const CHECKS = [
  ["types", "tsc", []],
  ["style", "oxlint", ["--config=oxlint.config.mjs", "--deny-warnings"]],
  ["format", "oxfmt", ["--check", "."]],
];

const passes = ([, command, args]) => spawnSync("npx", [command, ...args], { stdio: "inherit" }).status === 0;

if (process.argv[1] === import.meta.filename) {
  await installPackages();
  await generate();
  process.exit(CHECKS.every(passes) ? 0 : 1);
}
