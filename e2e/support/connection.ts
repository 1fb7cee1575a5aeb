import { expect, type Page } from "@playwright/test";
import { buttonWith, text } from "./find";
import { openTab } from "./screen";

export const GO_ONLINE = "Internet connection: Stable. Tap here to go online";

export const getStored = (page: Page) => page.evaluate(() => localStorage.getItem("root") ?? "");

export async function waitForCache(page: Page): Promise<void> {
  await openTab(page, "Work Orders");
  await expect.poll(() => getStored(page)).toContain("lastSync");
}

/** Needs the page's clock to be installed. */
export async function setConnected(page: Page, isConnected: boolean): Promise<void> {
  await page.context().setOffline(!isConnected);
  await page.waitForFunction((expected) => navigator.onLine === expected, isConnected);
  // Until the change counts as stable.
  await page.clock.fastForward(isConnected ? 10_000 : 5000);
}

export async function goOffline(page: Page): Promise<void> {
  await setConnected(page, false);
  await buttonWith(page, "Internet is not reachable. Go offline?").click();
  await expect(text(page, "Using Offline Cache")).toBeVisible();
}
