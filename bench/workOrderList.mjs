// The work orders' tab with 5,000 open ones on a processor slowed down 4 times, beside React Native's bare list with
// plain rows in the same run: `node bench/workOrderList.mjs`. Among 5,000 the first rows may take 1.3 times as long as
// among 50.
import { chromium } from "@playwright/test";
import { tsImport } from "tsx/esm/api";
import { build } from "../scripts/build.mjs";
import { findBrowser } from "../scripts/install.mjs";
import { fling } from "./fling.mjs";
import { openApp } from "./openApp.mjs";
import { servePage } from "./servePage.mjs";
import { median, slowDown, time } from "./timing.mjs";

const ROUNDS = Number(process.env.ROUNDS ?? 5);

const web = await build("web");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
// Two of seven are done: 5,000 and 50 are open.
const many = await startService({ web, orders: 7000 });
const few = await startService({ web, orders: 70 });

const bare = await servePage("src/ui/gallery/BareWorkOrders.tsx");
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });

async function start(service, pageSize) {
  const list = JSON.stringify({ workOrderListFilters: { default: {} }, pageSize });
  const root = JSON.stringify({ workOrderList: list, _persist: '{"version":2,"rehydrated":true}' });
  const tab = await openApp(browser, service, { root });
  await tab.getByRole("tab", { name: /Work Orders/ }).waitFor();
  return tab;
}

async function measure(tab, { todo, done }) {
  await slowDown(tab);
  const search = tab.getByRole("searchbox");
  await search.click();
  const letter = await time(tab, "keydown", () => tab.keyboard.press("4"));
  await search.fill("432");
  await tab.waitForTimeout(2500);
  const results = await time(tab, "keydown", () => tab.keyboard.press("2"), "#4322");
  await search.fill("");
  await tab.waitForTimeout(2500);
  const toDone = await time(tab, "click", () => tab.getByRole("tab", { name: /^done$/i }).click(), done);
  await tab.waitForTimeout(500);
  const toTodo = await time(tab, "click", () => tab.getByRole("tab", { name: /^to do$/i }).click(), todo);
  await tab.waitForTimeout(500);
  const frame = await tab.evaluate(fling, 3000);
  await tab.close();
  return {
    "a letter typed": letter,
    "its results": results,
    "to done": toDone,
    "to to do": toTodo,
    "longest frame of a fling": frame,
  };
}

async function measureApp() {
  const tab = await start(many, 7000);
  await tab.getByRole("tab", { name: /Work Orders/ }).click();
  await tab.getByText("Open", { exact: true }).filter({ visible: true }).first().waitFor();
  await tab.waitForTimeout(1500);
  return measure(tab, { todo: "Open", done: "Done" });
}

async function measureBare() {
  const tab = await browser.newPage({ viewport: { width: 412, height: 915 } });
  await tab.goto(bare.url);
  await tab.getByText("#1", { exact: true }).waitFor();
  return measure(tab, { todo: "Replace the belt of pump 1", done: "Replaced belt 1" });
}

async function openFirstRows(service) {
  const tab = await start(service);
  // Until the start is over: the other tabs and offline work follow the first screen.
  await tab.waitForTimeout(4000);
  await slowDown(tab);
  const click = () => tab.getByRole("tab", { name: /Work Orders/ }).click();
  const duration = await time(tab, "click", click, "Open");
  await tab.close();
  return duration;
}

const first = { many: [], few: [] };
const used = { app: [], bare: [] };
// The first round only warms up.
for (let round = 0; round <= ROUNDS; round++) {
  const result = {
    many: await openFirstRows(many),
    few: await openFirstRows(few),
    app: await measureApp(),
    bare: await measureBare(),
  };
  if (round === 0) continue;
  for (const name of Object.keys(first)) first[name].push(result[name]);
  for (const name of Object.keys(used)) used[name].push(result[name]);
}
await browser.close();
bare.close();
await Promise.all([many.stop(), few.stop()]);

const [amongMany, amongFew] = [median(first.many), median(first.few)];
console.log(
  `first rows: ${amongMany.toFixed(0)} ms among 5,000, ${amongFew.toFixed(0)} ms among 50: ` +
    `${(amongMany / amongFew).toFixed(2)} times`,
);
for (const name of Object.keys(used.app[0])) {
  const [app, plain] = [used.app, used.bare].map((results) => median(results.map((result) => result[name])));
  console.log(
    `${name}: ${app.toFixed(0)} ms, bare list ${plain.toFixed(0)} ms: ${(app / plain).toFixed(2)} times`,
  );
}
process.exit(amongMany <= 1.3 * amongFew ? 0 : 1);
