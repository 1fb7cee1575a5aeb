// The app's first screen beside an empty one with the same libraries: `node bench/coldStart.mjs`.
// Each figure may be at most 1.3 times that of the empty screen.
import { join } from "node:path";
import { chromium } from "@playwright/test";
import { tsImport } from "tsx/esm/api";
import { build as viteBuild } from "vite";
import { build } from "../scripts/build.mjs";
import { findBrowser } from "../scripts/install.mjs";
import { root } from "../scripts/root.mjs";

const RUNS = 21;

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

const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const contenders = [
  { name: "empty", text: "Empty on", service: await startService({ web: await buildEmpty() }) },
  { name: "app", text: "Log In", service: await startService({ web: await build("web") }) },
].map((contender) => ({ ...contender, times: [], bytes: 0 }));

const browser = await chromium.launch({ executablePath: findBrowser() });
for (let run = 0; run < RUNS; run++) {
  for (const contender of contenders) {
    // A new context has an empty cache and no session.
    const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
    await page.addInitScript((text) => {
      const observer = new MutationObserver(() => {
        if (!document.body?.textContent?.includes(text)) return;
        observer.disconnect();
        requestAnimationFrame(() =>
          setTimeout(() => {
            globalThis.shownAt = performance.now();
            console.debug("shown");
          }),
        );
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
    }, contender.text);
    // Asking the page again and again would slow its start.
    const isShown = page.waitForEvent("console", (message) => message.text() === "shown");
    await page.goto(contender.service.url, { waitUntil: "commit" });
    await isShown;
    contender.times.push(await page.evaluate("shownAt"));
    contender.bytes = await page.evaluate(() =>
      [...performance.getEntriesByType("navigation"), ...performance.getEntriesByType("resource")]
        .filter(({ startTime }) => startTime < globalThis.shownAt)
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
    );
    await context.close();
  }
}
await browser.close();

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const [empty, app] = contenders.map(({ times, bytes }) => ({ time: median(times), bytes }));
const show = (what, own, bare, unit) =>
  console.log(`${what}: ${own} ${unit}, empty ${bare} ${unit}, ${(own / bare).toFixed(2)} times`);
show("cold start to the first screen", Math.round(app.time), Math.round(empty.time), "ms");
show("first load", Math.round(app.bytes / 1000), Math.round(empty.bytes / 1000), "kB");
process.exit();
