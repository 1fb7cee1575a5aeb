import { expect, type Page, type Request } from "@playwright/test";
import { type Service, signIn } from "../fixture";
import { buttonWith, text } from "./find";
import { openTab } from "./screen";

export const GO_ONLINE = "Internet connection: Stable. Tap here to go online";

/** What the signed-in person has left in the store. */
export const getStored = (page: Page) =>
  page.evaluate(() => {
    const authUser = JSON.parse(localStorage.getItem("authUser") ?? "null");
    return localStorage.getItem(`root:${authUser?.user.id}`) ?? "";
  });

/** Whether a cached work order still waits for a picture: they come last. */
const lacksPictures = (page: Page) =>
  page.evaluate(async () => {
    const folders = [await navigator.storage.getDirectory()];
    for (const folder of folders)
      for await (const entry of folder.values()) {
        if (entry instanceof FileSystemDirectoryHandle) folders.push(entry);
        if (!(entry instanceof FileSystemFileHandle) || entry.name !== "wo_metadata.json") continue;
        // It can't be read while it is being replaced.
        const read = entry.getFile().then((file) => file.text());
        if (!(await read.catch(() => "")).includes('"missingPictures":[]')) return true;
      }
    return false;
  });

export async function waitForCache(page: Page): Promise<void> {
  await openTab(page, "Work Orders");
  await expect.poll(() => getStored(page)).toContain("lastSync");
  await expect.poll(() => lacksPictures(page)).toBe(false);
}

/**
 * In a browser the app fetches the screens of the offline mode by itself, all at once, a while after the sign-in.
 * Called before that, this resolves when they are there.
 */
export async function waitForOfflineCode(page: Page): Promise<void> {
  const underWay = new Set<Request>();
  page.on("request", (request) => request.resourceType() === "script" && underWay.add(request));
  page.on("requestfinished", (request) => underWay.delete(request));
  await page.waitForResponse(/PhotoEditor/, { timeout: 60_000 });
  await expect.poll(() => underWay.size).toBe(0);
}

/** As `signIn`. When it resolves, the connection may go. */
export async function signInForOfflineWork(
  page: Page,
  service: Service,
  credential: string,
  state = "",
): Promise<void> {
  await page.clock.install();
  const code = waitForOfflineCode(page);
  await signIn(page, service, credential, { state });
  await waitForCache(page);
  await code;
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
