// A sectioned list of 5,000 rows with pictures, flung from top to bottom on a processor slowed down 4 times, against
// React Native's bare list with plain rows in the same run: `node bench/longList.mjs`. At most 1.5 times its worst
// frame and its memory are allowed.
import { chromium } from "@playwright/test";
import { findBrowser } from "../scripts/install.mjs";
import { fling } from "./fling.mjs";
import { servePage } from "./servePage.mjs";
import { slowDown } from "./timing.mjs";

const LIMIT = 1.5;
const ROUNDS = 5;

const lists = await servePage("src/ui/gallery/LongLists.tsx");
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });

async function measure(kind) {
  const tab = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await tab.goto(`${lists.url}/#${kind}`);
  await tab.getByText("Replace the belt of pump 0").waitFor();
  await slowDown(tab);
  const frame = await tab.evaluate(fling, 5000);
  const session = await tab.context().newCDPSession(tab);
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
lists.close();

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
