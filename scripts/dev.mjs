// `npm run dev`: the app with hot reload, in the browser or, with --android, on a connected phone or emulator.
import { spawn } from "node:child_process";
import { generate } from "./generate.mjs";
import { installPackages } from "./install.mjs";
import { root } from "./root.mjs";

installPackages();
generate();

const { tsImport } = await import("tsx/esm/api");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const { url, code, people } = await startService({ port: 4401 });
console.log(`\n  Sign in as ${people.admin}, ${people.member} or ${people.requester}, code ${code}.\n`);

const isAndroid = process.argv.includes("--android");
const { host, protocol } = new URL(url);
const expo = spawn("npx", ["expo", ...(isAndroid ? ["run:android"] : ["start", "--web"])], {
  cwd: root,
  stdio: "inherit",
  env: { ...process.env, EXPO_PUBLIC_HOST: host, EXPO_PUBLIC_SCHEME: protocol, EXPO_NO_TELEMETRY: "1" },
});
expo.on("close", (status) => process.exit(status ?? 0));
