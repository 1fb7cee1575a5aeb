// A sectioned list of 5,000 rows with pictures, flung from top to bottom on a processor slowed down 4 times, against
// React Native's bare list with plain rows in the same run: `node bench/longList.mjs`. At most 1.5 times its worst
// frame and its memory are allowed.
import { createServer } from "node:http";
import { chromium } from "@playwright/test";
import { buildPage } from "../scripts/gallery.mjs";
import { findBrowser } from "../scripts/install.mjs";
import { fling } from "./fling.mjs";

const LIMIT = 1.5;
const ROUNDS = 5;

const code = await buildPage("src/ui/gallery/LongLists.tsx");
const page = `<!doctype html><style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
  <div id="root"></div><script type="module" src="/code.js"></script>`;
const server = createServer((request, response) => {
  const isCode = request.url === "/code.js";
  response.setHeader("content-type", isCode ? "text/javascript" : "text/html");
  response.end(isCode ? code : page);
}).listen(0);
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });

async function measure(kind) {
  const tab = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await tab.goto(`http://localhost:${server.address().port}/#${kind}`);
  await tab.getByText("Replace the belt of pump 0").waitFor();
  const session = await tab.context().newCDPSession(tab);
  await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  const frame = await tab.evaluate(fling, 5000);
  await session.send("HeapProfiler.collectGarbage");
  await session.send("Performance.enable");
  const { metrics } = await session.send("Performance.getMetrics");
  await tab.close();
  return { frame, memory: metrics.find(({ name }) => name === "JSHeapUsedSize").value / 1e6 };
}

const results = { kit: [], bare: [] };
// The first of each only warms up.
for (let round = 0; round <= ROUNDS; round++) {
  for (const kind of Object.keys(results)) {
    const result = await measure(kind);
    if (round > 0) results[kind].push(result);
  }
}
await browser.close();
server.close();

let isFine = true;
for (const [key, unit] of Object.entries({ frame: "ms", memory: "MB" })) {
  // Whatever else the computer does only adds to a round: the least disturbed one counts.
  const kit = Math.min(...results.kit.map((result) => result[key]));
  const bare = Math.min(...results.bare.map((result) => result[key]));
  isFine &&= kit <= LIMIT * bare;
  console.log(
    `${key}: ${kit.toFixed(1)} ${unit}, bare list ${bare.toFixed(1)} ${unit}: ${(kit / bare).toFixed(2)} times`,
  );
}
process.exit(isFine ? 0 : 1);
