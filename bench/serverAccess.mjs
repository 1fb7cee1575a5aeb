// The GraphQL client beside the bare one: `node bench/serverAccess.mjs`. Each may take 1.2 times as long.
import { createServer } from "node:http";
import { chromium } from "@playwright/test";
import { buildPage } from "../scripts/gallery.mjs";
import { findBrowser } from "../scripts/install.mjs";

const code = await buildPage("bench/serverAccess.page.tsx");
const server = createServer((_request, response) => {
  response.setHeader("content-type", "text/html");
  response.end(
    `<!doctype html><meta charset="utf-8"><script type="module">${code.replaceAll("</script", "<\\/script")}</script>`,
  );
});
await new Promise((resolve) => server.listen(0, resolve));

const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });
try {
  const page = await browser.newPage();
  page.on("pageerror", (error) => console.error(error));
  await page.goto(`http://localhost:${server.address().port}`);
  await page.waitForFunction("globalThis.measure");
  const results = await page.evaluate("measure()");
  for (const [name, { bare, own }] of Object.entries(results))
    console.log(
      `${name}: ${own.toFixed(2)} ms, bare ${bare.toFixed(2)} ms, ${(own / bare).toFixed(2)} times`,
    );
  if (Object.values(results).some(({ bare, own }) => own > 1.2 * bare)) process.exitCode = 1;
} finally {
  await browser.close();
  server.close();
}
