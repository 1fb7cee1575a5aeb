// A procedure of 350 fields beside one of 10, on a processor slowed down 4 times: `node bench/procedure.mjs`.
// A tick and a keystroke may take 1.5 times as long, the first fields twice as long.
import { chromium } from "@playwright/test";
import { tsImport } from "tsx/esm/api";
import { build } from "../scripts/build.mjs";
import { findBrowser } from "../scripts/install.mjs";
import { openApp } from "./openApp.mjs";
import { median, slowDown, time } from "./timing.mjs";

const ROUNDS = Number(process.env.ROUNDS ?? 5);
const LIMITS = { "first fields": 2, "a tick": 1.5, "a keystroke": 1.5 };

const web = await build("web");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const service = await startService({ web, orders: 20 });
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });

async function measure(fields) {
  service.control.reset();
  const { title } = service.control.addLongProcedure({ email: service.people.admin }, fields);
  const tab = await openApp(browser, service);
  // The last code that a browser fetches in advance: the procedure would have to wait for it.
  const isStartOver = tab.waitForResponse(/PhotoEditor/);
  await tab.getByRole("tab", { name: /Work Orders/ }).click();
  // The overview's row of it names no requester.
  await tab.getByRole("button", { name: `${title} Requested` }).click();
  const start = await tab.getByRole("button", { name: "Start Procedure" }).elementHandle();
  // Else the footer may lie over it, and take the click.
  await start.evaluate((button) => button.scrollIntoView({ block: "center" }));
  await isStartOver;
  await tab.waitForTimeout(1000);
  await slowDown(tab);

  const firstFields = await time(tab, "click", () => start.click(), "Step 1");
  // The rest is measured after every field has been in sight once.
  const last = tab.getByText(`Step ${fields}`, { exact: true });
  await tab.mouse.move(206, 400);
  while (!(await last.isVisible())) await tab.mouse.wheel(0, 1200);
  await tab.mouse.wheel(0, -1_000_000);
  await tab.getByText("Step 1", { exact: true }).waitFor();
  await tab.waitForTimeout(1000);
  const check = await tab.locator("[role=checkbox]:visible").first().elementHandle();
  const text = await tab.locator("textarea:visible").first().elementHandle();
  await tab.waitForTimeout(1000);
  const tick = await time(tab, "click", () => check.click());
  await text.click();
  await tab.waitForTimeout(3000);
  const keystroke = await time(tab, "keydown", () => tab.keyboard.press("v"));
  await tab.close();
  return { "first fields": firstFields, "a tick": tick, "a keystroke": keystroke };
}

const rounds = [];
for (let round = 0; round < ROUNDS; round++)
  rounds.push({ few: await measure(10), many: await measure(350) });
await browser.close();
await service.stop();

const passed = Object.entries(LIMITS).map(([name, limit]) => {
  const [many, few] = ["many", "few"].map((size) => median(rounds.map((round) => round[size][name])));
  console.log(
    `${name}: ${many.toFixed(0)} ms among 350, ${few.toFixed(0)} ms among 10: ${(many / few).toFixed(2)} times`,
  );
  return many / few <= limit;
});
process.exit(passed.every(Boolean) ? 0 : 1);
