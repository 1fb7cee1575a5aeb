// The app's first screen beside an empty one with the same libraries: `node bench/coldStart.mjs`.
// Each figure may be at most 1.4 times that of the empty screen.
import { join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import { tsImport } from "tsx/esm/api";
import { build as viteBuild } from "vite";
import { build } from "../scripts/build.mjs";
import { root } from "../scripts/root.mjs";
import { launchPlainBrowser } from "./coldStart/launchPlainBrowser.mjs";

const RUNS = 31;
const LIMIT = 1.4;

async function buildEmpty() {
  const outDir = join(root, "build/empty");
  await viteBuild({
    configFile: join(root, "vite.config.mts"),
    root: join(root, "bench/coldStart"),
    build: { outDir, emptyOutDir: true },
    logLevel: "error",
  });
  return outDir;
}

/** Runs in the page: notes when the frame with the text is drawn, and what was fetched until then. */
function watchFor(text) {
  globalThis.shown = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.body?.textContent?.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  });
}

async function readFigures() {
  const time = await globalThis.shown;
  const bytes = [...performance.getEntriesByType("navigation"), ...performance.getEntriesByType("resource")]
    .filter(({ startTime }) => startTime < time)
    .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
  return { time, bytes };
}

async function start(browser, { text, service }) {
  const { send, close } = await browser.newPage();
  await send("Page.enable");
  await send("Emulation.setDeviceMetricsOverride", {
    width: 412,
    height: 915,
    deviceScaleFactor: 1,
    mobile: false,
  });
  await send("Page.addScriptToEvaluateOnNewDocument", { source: `(${watchFor})(${JSON.stringify(text)})` });
  // Until the browser has cleared the last page away.
  await pause(400);
  await send("Emulation.setCPUThrottlingRate", { rate: 4 });
  await send("Page.navigate", { url: service.url });
  // A question to the page would slow its start.
  await pause(1000);
  const expression = `(${readFigures})()`;
  const { result } = await send("Runtime.evaluate", { expression, awaitPromise: true, returnByValue: true });
  await close();
  return result.value;
}

const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const contenders = [
  { text: "Empty on", service: await startService({ web: await buildEmpty() }) },
  { text: "Log In", service: await startService({ web: await build("web") }) },
].map((contender) => ({ ...contender, starts: [] }));

const browser = await launchPlainBrowser();
for (let run = 0; run < RUNS; run++)
  for (const contender of contenders) contender.starts.push(await start(browser, contender));
await browser.close();

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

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
