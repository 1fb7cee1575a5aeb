// `npm start`: the app in the browser against the sample service.
import { build } from "./build.mjs";
import { installPackages } from "./install.mjs";
import { stopWith } from "./root.mjs";
import { serve } from "./serve.mjs";

const isJson = process.argv.includes("--json");
const given = process.argv.find((arg) => arg.startsWith("--orders"));
const orders = given ? /^--orders=(\d+)$/.exec(given)?.[1] : 0;
if (orders === undefined) stopWith("Say how many work orders in digits alone: npm start -- --orders=5000");

await installPackages();

if (!isJson) console.log("Preparing the app…");
const web = await build("web");

const { url, code, people, hint } = await serve({ web, orders: Number(orders), port: 4400 });
console.log(isJson ? JSON.stringify({ url, code, people }) : `\n  ${url}\n${hint}\n  Ctrl+C ends it.`);
