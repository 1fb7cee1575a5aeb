// `npm run phone signIn`: journeys on the played phone, through a bundle of what the sources now hold.
import { spawnSync } from "node:child_process";
import { installPackages } from "./install.mjs";

await installPackages();

// A few journeys share one worker, and so one start of the service and one reading of the bundle.
const given = process.argv.slice(2);
const args = ["playwright", "test", "--config=phone", ...(given.length > 0 ? ["--workers=1"] : []), ...given];
process.exit(spawnSync("npx", args, { stdio: "inherit" }).status ?? 1);
