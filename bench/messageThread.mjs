// A thread with 2,000 messages loaded beside one with 20, on a processor slowed down 4 times:
// `node bench/messageThread.mjs`. A keystroke and an incoming message may each take 1.5 times as long.
import { chromium } from "@playwright/test";
import { tsImport } from "tsx/esm/api";
import { build } from "../scripts/build.mjs";
import { findBrowser } from "../scripts/install.mjs";
import { openApp } from "./openApp.mjs";
import { slowDown } from "./timing.mjs";

const LIMIT = 1.5;
const ROUNDS = Number(process.env.ROUNDS ?? 9);
const GROUP = "Summer Renovation";

const web = await build("web");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const browser = await chromium.launch({ executablePath: findBrowser(), args: ["--no-sandbox"] });

async function measure(count) {
  const service = await startService({ web });
  const admin = { email: service.people.admin };
  const query = "{ me { conversations { id displayName } } }";
  const { data } = await service.control.act(admin, { query });
  const { id } = data.me.conversations.find(({ displayName }) => displayName === GROUP);
  const line = { parentType: "CONVERSATION", parentId: id, type: "UserTextMessage", extra: {} };
  const say = (text, count) => service.control.addMessages(admin, { ...line, text }, count);
  say("Line", count);

  const tab = await openApp(browser, service);
  await tab.getByRole("tab", { name: "Messages" }).click();
  await tab.getByText(GROUP).click();
  await tab.getByText(`Line ${count}`, { exact: true }).last().waitFor();
  // Page by page, without scrolling away from the newest message.
  await tab.evaluate(
    async (pages) => {
      for (let page = 1; page < pages;) {
        const more = [...document.querySelectorAll("button")].find(
          ({ textContent }) => textContent === "Load More",
        );
        more?.click();
        if (more) page++;
        await new Promise((resolve) => setTimeout(resolve, 30));
      }
    },
    Math.ceil(count / 60),
  );
  await tab.getByRole("progressbar").waitFor({ state: "hidden" });

  await slowDown(tab);
  const session = await tab.context().newCDPSession(tab);
  await session.send("Performance.enable");
  const getWork = async () => {
    await tab.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 100))));
    const { metrics } = await session.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "TaskDuration").value * 1000;
  };
  /** The milliseconds that the page works for it. Whatever else the computer does only adds: the least counts. */
  async function time(act) {
    const times = [];
    for (let round = 0; round < ROUNDS; round++) {
      const before = await getWork();
      await act(round);
      times.push((await getWork()) - before);
    }
    return Math.min(...times);
  }

  await tab.getByPlaceholder("Write a message…").focus();
  const keystroke = await time(() => tab.keyboard.press("a"));
  const message = await time(async (round) => {
    say(`News ${round}`);
    await tab.waitForFunction((text) => document.body.textContent.includes(text), `News ${round}`);
  });
  await tab.close();
  return { keystroke, message };
}

const few = await measure(20);
const many = await measure(2000);
await browser.close();

let isFine = true;
for (const key of Object.keys(few)) {
  const ratio = many[key] / few[key];
  isFine &&= ratio <= LIMIT;
  console.log(
    `${key}: ${many[key].toFixed(1)} ms, among 20 ${few[key].toFixed(1)} ms: ${ratio.toFixed(2)} times`,
  );
}
process.exit(isFine ? 0 : 1);
