import { spawn } from "node:child_process";
import { once } from "node:events";
import { join } from "node:path";
import { test as base } from "@playwright/test";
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
  const args = [join(root, "service/main.ts"), "--web", join(root, "build/web"), "--watch-parent"];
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
