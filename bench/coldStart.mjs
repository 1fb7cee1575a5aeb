// The app's first screen beside an empty one with the same libraries: `node bench/coldStart.mjs`.
// Each figure may be at most 1.4 times that of the empty screen.
import { tsImport } from "tsx/esm/api";
import { build } from "../scripts/build.mjs";
import { buildEmpty } from "./coldStart/buildEmpty.mjs";
import { launchPlainBrowser } from "./coldStart/launchPlainBrowser.mjs";
import { showsEmptyScreen, start } from "./coldStart/start.mjs";
import { median } from "./timing.mjs";

const RUNS = 31;
const LIMIT = 1.4;

const web = await build("web");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const serve = async (folder) => (await startService({ web: folder })).url;
const contenders = [
  { url: await serve(await buildEmpty()), isShown: showsEmptyScreen },
  { url: await serve(web), isShown: () => document.body.textContent.includes("Log In") },
].map((contender) => ({ ...contender, starts: [] }));

const browser = await launchPlainBrowser();
for (let run = 0; run < RUNS; run++)
  for (const contender of contenders) contender.starts.push(await start(await browser.newPage(), contender));
await browser.close();

function compare(what, unit, read) {
  const [bare, own] = contenders.map(({ starts }) => median(starts.map(read)));
  console.log(
    `${what}: ${own.toFixed(0)} ${unit}, empty ${bare.toFixed(0)} ${unit}, ${(own / bare).toFixed(2)} times`,
  );
  return own <= LIMIT * bare;
}

const isQuick = compare("cold start to the first screen", "ms", ({ time }) => time);
const isSmall = compare("first load", "kB", ({ bytes }) => bytes / 1000);
process.exit(isQuick && isSmall ? 0 : 1);
