// The assets' tab with 5,000 assets beside one with 50, on a processor slowed down 4 times: `node bench/assetList.mjs`.
// The first rows, and a letter typed into the search with 1,000 rows loaded, may each take 1.5 times as long.
import { chromium } from "@playwright/test";
import { tsImport } from "tsx/esm/api";
import { build } from "../scripts/build.mjs";
import { findBrowser } from "../scripts/install.mjs";
import { openApp } from "./openApp.mjs";
import { median, slowDown, time } from "./timing.mjs";

const ROUNDS = Number(process.env.ROUNDS ?? 5);

const web = await build("web");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });

async function startServiceWith(assets) {
  const service = await startService({ web, orders: 50 });
  service.control.addEquipment({ email: service.people.admin }, assets);
  return service;
}

async function loadNextPage(tab) {
  const more = tab.getByRole("button", { name: "Show more" });
  await Promise.all([
    tab.waitForResponse((answer) => answer.request().postData()?.includes("AssetListQuery")),
    more.click(),
  ]);
  await tab.waitForTimeout(300);
}

async function start(service) {
  const tab = await openApp(browser, service);
  await tab.getByRole("tab", { name: /Assets/ }).waitFor();
  await tab.waitForTimeout(1500);
  return tab;
}

const openTab = (tab) => tab.getByRole("tab", { name: /Assets/ }).click();

async function measure(service, furtherPages) {
  const fresh = await start(service);
  await slowDown(fresh);
  const firstRows = await time(fresh, "click", () => openTab(fresh), "Boiler 2");
  await fresh.close();

  const tab = await start(service);
  await openTab(tab);
  await tab.getByText("Boiler 2", { exact: true }).waitFor();
  for (let page = 0; page < furtherPages; page++) await loadNextPage(tab);
  await tab.getByRole("searchbox").click();
  await slowDown(tab);
  const letter = await time(tab, "keydown", () => tab.keyboard.press("v"));
  await tab.close();
  return { "first rows": firstRows, "a letter typed": letter };
}

// The sample data brings 14 top-level assets of its own.
const [many, few] = [await startServiceWith(5000 - 14), await startServiceWith(50 - 14)];
const rounds = [];
// The first round only warms up.
for (let round = 0; round <= ROUNDS; round++) {
  const result = { many: await measure(many, 10), few: await measure(few, 0) };
  if (round > 0) rounds.push(result);
}
await browser.close();
await Promise.all([many.stop(), few.stop()]);

const ratios = Object.keys(rounds[0].many).map((name) => {
  const [amongMany, amongFew] = ["many", "few"].map((size) =>
    median(rounds.map((round) => round[size][name])),
  );
  const ratio = amongMany / amongFew;
  console.log(
    `${name}: ${amongMany.toFixed(0)} ms among 5,000, ${amongFew.toFixed(0)} ms among 50: ${ratio.toFixed(2)} times`,
  );
  return ratio;
});
process.exit(Math.max(...ratios) <= 1.5 ? 0 : 1);
