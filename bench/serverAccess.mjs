// The GraphQL client beside the bare one: `node bench/serverAccess.mjs`. Each may take 1.2 times as long.
import { chromium } from "@playwright/test";
import { findBrowser } from "../scripts/install.mjs";
import { servePage } from "./servePage.mjs";

const clients = await servePage("bench/serverAccess.page.tsx");
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });
try {
  const page = await browser.newPage();
  page.on("pageerror", (error) => console.error(error));
  await page.goto(clients.url);
  await page.waitForFunction("globalThis.measure");
  const results = await page.evaluate("measure()");
  for (const [name, { bare, own }] of Object.entries(results))
    console.log(
      `${name}: ${own.toFixed(2)} ms, bare ${bare.toFixed(2)} ms, ${(own / bare).toFixed(2)} times`,
    );
  if (Object.values(results).some(({ bare, own }) => own > 1.2 * bare)) process.exitCode = 1;
} finally {
  await browser.close();
  clients.close();
}
