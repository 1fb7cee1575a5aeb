import { spawn } from "node:child_process";
import { once } from "node:events";
import { join } from "node:path";
import { test as base, type Page } from "@playwright/test";
import type { Received } from "../service/Received";
import type { AuthResponse } from "../src/data/storage/AuthUser";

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

export async function startService(): Promise<{ service: Service; stop: () => void }> {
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

/** A session of the person, as the service gives it after a sign-in. */
export async function getSession(service: Service, credential: string): Promise<AuthResponse> {
  const response = await fetch(`${service.url}/api/code/verify`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ credential, code: service.code }),
  });
  return response.json();
}

/**
 * Opens the app with these values in the device's storage. Tokens may be among them: the app takes in the plain ones
 * that earlier versions stored.
 */
export async function openWith(page: Page, values: Record<string, string>, path = "/"): Promise<void> {
  await page.addInitScript((stored) => {
    // Only at the first start: later ones find what the app has made of them.
    if (sessionStorage.getItem("started")) return;
    sessionStorage.setItem("started", "yes");
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, value);
  }, values);
  await page.goto(path);
}

/** Where the app keeps what a person has left in its store. */
export const getStateKey = (userId: number): string => `root:${userId}`;

/** What lies there if the store holds these slices. */
export const toStoredState = (slices: Record<string, object>): string =>
  JSON.stringify(
    Object.fromEntries(
      Object.entries({ ...slices, _persist: { version: 2 } }).map(([name, slice]) => [
        name,
        JSON.stringify(slice),
      ]),
    ),
  );

/**
 * Opens the app as the person, without the sign-in screens. `state` is what they have left in the store, `values` what
 * else the device has stored.
 */
export async function signIn(
  page: Page,
  service: Service,
  credential: string,
  { state = "", ...values }: Record<string, string> = {},
  path?: string,
): Promise<void> {
  const { token, user } = await getSession(service, credential);
  await openWith(page, { authToken: token.key, [getStateKey(user.id)]: state, ...values }, path);
}

/** The person looks at another app and, unless told otherwise, comes back at once. */
export async function leaveApp(page: Page, { comesBack = true } = {}): Promise<void> {
  // One call each: what follows on the first is under way before the second.
  for (const state of comesBack ? ["hidden", "visible"] : ["hidden"])
    await page.evaluate((value) => {
      Object.defineProperty(document, "visibilityState", { value, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
}

/** The names of all events that the app has told, in their order; also of those that wait to be sent. */
export async function getEvents(page: Page, service: Service): Promise<unknown[]> {
  // The app sends what waits when it goes to the background.
  await leaveApp(page);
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
  baseURL: async ({ service }, provide) => provide(service.url),
});

export { expect } from "@playwright/test";
