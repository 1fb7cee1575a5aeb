// `npm run phone signIn`: journeys on the played phone, through a bundle of what the sources now hold.
import { spawnSync } from "node:child_process";
import { build } from "./build.mjs";
import { generate } from "./generate.mjs";
import { installPackages } from "./install.mjs";
import { root } from "./root.mjs";

installPackages();
generate();
await build("phone");

const args = ["playwright", "test", "--config=phone", "--workers=1", ...process.argv.slice(2)];
process.exit(spawnSync("npx", args, { cwd: root, stdio: "inherit" }).status ?? 1);
