import { expect, test, vi } from "vitest";
import {
  makeCheckMaintenanceRequest,
  shouldMaintenanceModeEnd,
  shouldMaintenanceModeStart,
} from "#/app/gates/maintenance";

test.for<[told: string, answer: () => Response | Promise<Response>, starts: boolean, ends: boolean]>([
  ["maintenance", () => Response.json({ status: "maintenance", eta: "soon" }), true, false],
  ["another status", () => Response.json({ status: "recovering" }), false, false],
  ["no status", () => Response.json({ status: null, message: "All is well" }), false, true],
  ["no document", () => new Response("Not found", { status: 404 }), false, true],
  ["a broken service", () => new Response("", { status: 503 }), false, false],
  ["another network's sign-in page", () => new Response("<html>"), false, false],
  ["no connection", () => Promise.reject(new TypeError("Failed to fetch")), false, false],
])("%s", async ([, answer, starts, ends]) => {
  vi.stubGlobal("fetch", async () => answer());
  const document = await makeCheckMaintenanceRequest();
  expect([shouldMaintenanceModeStart(document), shouldMaintenanceModeEnd(document)]).toEqual([starts, ends]);
});
