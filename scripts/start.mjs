// `npm start`: the app in the browser against the sample service.
import { generate } from "./generate.mjs";
import { installPackages } from "./install.mjs";

installPackages();
generate();

const isJson = process.argv.includes("--json");
const orders = /^--orders=(\d+)$/.exec(process.argv.find((arg) => arg.startsWith("--orders=")) ?? "")?.[1];

const { build } = await import("./build.mjs");
if (!isJson) console.log("Preparing the app…");
const web = await build("web");

const { tsImport } = await import("tsx/esm/api");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const options = { web, orders: orders ? Number(orders) : undefined };
// The same address each time keeps people signed in; another start may have it.
const { url, code, people } = await startService({ ...options, port: 4400 }).catch(() =>
  startService(options),
);

if (isJson) {
  console.log(JSON.stringify({ url, code, people }));
} else {
  console.log(`
  ${url}

  Sign in as ${people.admin} (administrator), ${people.member} (technician)
  or ${people.requester} (requester). The code is always ${code}.
  Ctrl+C ends it.`);
}

// When npm ends, it leaves its script behind: nobody would notice that the service still runs.
const parent = process.ppid;
setInterval(() => {
  if (process.ppid !== parent) process.exit();
}, 500);
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit());
