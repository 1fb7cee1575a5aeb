// What a technician meets every day, beside an empty screen with the same libraries: `node bench/signedInStart.mjs`.
// The session and the code are on the device, for the empty screen too. Each start may take 3.5 times as long as that.
import { tsImport } from "tsx/esm/api";
import { build } from "../scripts/build.mjs";
import { buildEmpty } from "./coldStart/buildEmpty.mjs";
import { launchPlainBrowser } from "./coldStart/launchPlainBrowser.mjs";
import { showsEmptyScreen, start } from "./coldStart/start.mjs";
import { getToken } from "./openApp.mjs";
import { median } from "./timing.mjs";

const ROUNDS = Number(process.env.ROUNDS ?? 15);
/** The browser keeps a file's compiled code only once it has run it several times. */
const WARM_UPS = 4;
const LIMIT = 3.5;

const web = await build("web");
const { startService } = await tsImport("../service/startService.ts", import.meta.url);
const browser = await launchPlainBrowser();

/** Signs the technician in at a service of their own. Resolves its address, where the app then starts on the tab. */
async function signIn(tabId) {
  const service = await startService({ web });
  const authToken = await getToken(service, service.people.member);
  const stored = { authToken, previousTabId: JSON.stringify(tabId) };
  const tab = await browser.newTab();
  await tab.send("Page.enable");
  await tab.send("Page.addScriptToEvaluateOnNewDocument", {
    source: `Object.assign(localStorage, ${JSON.stringify(stored)})`,
  });
  await start(tab, { url: service.url, isShown: () => document.querySelector("[role=tab]") });
  return service.url;
}

const empty = {
  url: (await startService({ web: await buildEmpty() })).url,
  isShown: showsEmptyScreen,
  times: [],
};
const starts = [
  {
    what: "the first work orders",
    url: await signIn("TAB_WORK_ORDERS"),
    isShown: () => /#\d/.test(document.body.textContent),
  },
  {
    what: "the overview's figures",
    url: await signIn("TAB_OVERVIEW"),
    // A tile's name ends in its figure once that is known.
    isShown: () => document.querySelector("[aria-label^='Overdue'][aria-label*=': ']"),
  },
].map((contender) => ({ ...contender, patience: 2500, times: [] }));

for (let round = -WARM_UPS; round < ROUNDS; round++)
  for (const contender of [empty, ...starts]) {
    const { time } = await start(await browser.newTab(), contender);
    if (round >= 0) contender.times.push(time);
  }
await browser.close();

const bare = median(empty.times);
for (const { what, times } of starts) {
  const own = median(times);
  console.log(`${what}: ${own.toFixed(0)} ms, empty ${bare.toFixed(0)} ms, ${(own / bare).toFixed(2)} times`);
}
process.exit(starts.every(({ times }) => median(times) <= LIMIT * bare) ? 0 : 1);
