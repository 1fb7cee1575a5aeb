import { spawn } from "node:child_process";
import { once } from "node:events";
import { join } from "node:path";
import { test as base, type Page } from "@playwright/test";
import type { Received } from "../service/Received";

const root = join(__dirname, "..");

/** The sample service, in a process of its own. */
export interface Service {
  url: string;
  /** The one-time code that always works. */
  code: string;
  people: Record<"admin" | "member" | "requester", string>;
  /** What tests may do to the service from behind: "maintenance", "versions", "fail", "act"... */
  control: (action: string, body?: object) => Promise<unknown>;
  getReceived: () => Promise<Received>;
}

async function startService(): Promise<{ service: Service; stop: () => void }> {
  const web = join(process.env.BUILD_DIR || join(root, "build"), "web");
  const args = [join(root, "service/main.ts"), "--web", web, "--watch-parent"];
  const child = spawn(join(root, "node_modules/.bin/tsx"), args, { stdio: ["pipe", "pipe", "inherit"] });
  const [line]: unknown[] = await once(child.stdout, "data");
  const started: Pick<Service, "url" | "code" | "people"> = JSON.parse(String(line));

  const ask = async (action: string, init?: RequestInit) => {
    const response = await fetch(`${started.url}/control/${action}`, init);
    if (!response.ok) throw new Error(await response.text());
    return response.json();
  };
  const service: Service = {
    ...started,
    control: (action, body = {}) => ask(action, { method: "POST", body: JSON.stringify(body) }),
    getReceived: () => ask("received"),
  };
  return { service, stop: () => child.kill() };
}

/** Puts a session where the app keeps its own, which is quicker than the screens. Opens the app. */
export async function signIn(page: Page, service: Service, credential: string): Promise<void> {
  const response = await fetch(`${service.url}/api/code/verify`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ credential, code: service.code }),
  });
  const { token }: { token: { key: string } } = await response.json();
  await page.goto("/");
  await page.evaluate(async (sessionToken) => {
    // oxlint-disable-next-line consistent-function-scoping -- The page knows only what is in here.
    const settled = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.addEventListener("success", () => resolve(request.result));
        request.addEventListener("error", () => reject(request.error));
      });
    const database = await settled(indexedDB.open("protected", 1));
    const getTable = () => database.transaction("values", "readwrite").objectStore("values");
    const name = "AES-GCM";
    const key = await crypto.subtle.generateKey({ name, length: 256 }, false, ["encrypt", "decrypt"]);
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name, iv }, key, new TextEncoder().encode(sessionToken));
    await settled(getTable().put(key, "key"));
    await settled(getTable().put({ iv, data }, "value:authToken"));
  }, token.key);
  await page.reload();
}

/** The names of all events that the app has told, in their order; also of those that wait to be sent. */
export async function getEvents(page: Page, service: Service): Promise<unknown[]> {
  await page.evaluate(() => {
    // The app sends what waits when it goes to the background.
    for (const value of ["hidden", "visible"]) {
      Object.defineProperty(document, "visibilityState", { value, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    }
  });
  const { analytics } = await service.getReceived();
  return analytics.map((message) => Reflect.get(Object(message), "event"));
}

/** Journeys run against a service of their own, which begins anew for each. */
export const test = base.extend<{ service: Service }, { workerService: Service }>({
  workerService: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads the pattern for what the fixture needs.
    async ({}, provide) => {
      const { service, stop } = await startService();
      await provide(service);
      stop();
    },
    { scope: "worker" },
  ],
  service: async ({ workerService }, provide) => {
    await workerService.control("reset");
    await provide(workerService);
  },
  baseURL: async ({ workerService }, provide) => provide(workerService.url),
});

export { expect } from "@playwright/test";
