// The assets' tab with 5,000 assets beside one with 50, on a processor slowed down 4 times: `node bench/assetList.mjs`.
// The first rows, and a letter typed into the search with 1,000 rows loaded, may each take 1.5 times as long.
import { chromium } from "@playwright/test";
import { tsImport } from "tsx/esm/api";
import { build } from "../scripts/build.mjs";
import { findBrowser } from "../scripts/install.mjs";
import { median, slowDown, time } from "./timing.mjs";

const ROUNDS = Number(process.env.ROUNDS ?? 5);

const web = await build("web");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });

async function start(assets) {
  const service = await startService({ web, orders: 50 });
  service.control.addEquipment({ email: service.people.admin }, assets);
  const answer = await fetch(`${service.url}/api/code/verify`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ credential: service.people.admin, code: service.code }),
  });
  const { token } = await answer.json();
  return { service, authToken: token.key };
}

async function loadNextPage(tab) {
  const more = tab.getByRole("button", { name: "Show more" });
  await Promise.all([
    tab.waitForResponse((answer) => answer.request().postData()?.includes("AssetListQuery")),
    more.click(),
  ]);
  await tab.waitForTimeout(300);
}

async function openApp({ service, authToken }) {
  const tab = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await tab.addInitScript((stored) => Object.assign(localStorage, stored), { authToken });
  await tab.goto(service.url);
  await tab.getByRole("tab", { name: /Assets/ }).waitFor();
  await tab.waitForTimeout(1500);
  return tab;
}

const openTab = (tab) => tab.getByRole("tab", { name: /Assets/ }).click();

async function measure(started, furtherPages) {
  const fresh = await openApp(started);
  await slowDown(fresh);
  const firstRows = await time(fresh, "click", () => openTab(fresh), "Boiler 2");
  await fresh.close();

  const tab = await openApp(started);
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
const [many, few] = [await start(5000 - 14), await start(50 - 14)];
const rounds = [];
// The first round only warms up.
for (let round = 0; round <= ROUNDS; round++) {
  const result = { many: await measure(many, 10), few: await measure(few, 0) };
  if (round > 0) rounds.push(result);
}
await browser.close();
await Promise.all([many.service.stop(), few.service.stop()]);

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
