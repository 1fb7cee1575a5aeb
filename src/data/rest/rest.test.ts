import { afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { setAppActions } from "#/data/appActions";
import { apiFetch } from "#/data/rest/apiFetch";
import { SessionEnded } from "#/data/errors/errorKinds";
import { HTTPError } from "#/data/rest/HTTPError";
import { localUniqueIdPromise } from "#/data/rest/localUniqueId";
import { toQueryString } from "#/data/rest/toQueryString";
import { workstationApiFetch } from "#/data/rest/workstationApiFetch";
import { connectToService, signInAnew } from "#/data/serviceForTests";
import { endSession } from "#/data/session";
import { setAuthTokenOrganization } from "#/data/storage/sessionValues";
import type { Service } from "../../../service/startService";

const showAlert = vi.hoisted(() => vi.fn<(title: string, message: string) => void>());
vi.mock("#/platform/controls/showAlert", () => ({ showAlert }));

const checkMaintenanceMode = vi.fn<() => Promise<boolean>>(async () => false);
const stopWorkstationModeAndReroot = vi.fn<() => Promise<void>>(async () => {});
let service: Service;

beforeAll(async () => {
  service = await connectToService();
  setAppActions({ checkMaintenanceMode, stopWorkstationModeAndReroot, getCurrentLocale: () => "fr-CA" });
});
afterAll(() => service.stop());
beforeEach(async () => {
  await signInAnew(service);
  vi.clearAllMocks();
});

test.each([
  [{ cursor: "", deviceId: "a b" }, "?cursor=&deviceId=a%20b"],
  [{ cursor: null }, "?cursor"],
  [{ cursor: undefined }, ""],
])("writes %o as the query %s", (query, text) => expect(toQueryString(query)).toBe(text));

test("tells the service about the client, and the caller what the service said", async () => {
  const headers = { "x-platform": "TEST", "x-selected-locale": "de-DE" };
  const data = { credential: service.people.admin, code: "wrong" };
  const call = apiFetch("/code/verify", { method: "POST", data, headers });
  await expect(call).rejects.toThrow("This code is wrong. Please try again.");
  await expect(call).rejects.toBeInstanceOf(HTTPError);
  expect(checkMaintenanceMode).toHaveBeenCalledTimes(1);
  expect(service.control.received.requests.at(-1)).toMatchObject({
    path: "/api/code/verify",
    headers: { "x-platform": "TEST", "x-selected-locale": "fr-CA" },
    body: data,
  });
});

const listUsers = () => workstationApiFetch("workstation/users", { cursor: "" }, "GET");

test("a shared device without a session returns to signing in", async () => {
  const { requests } = service.control.received;
  const count = requests.length;
  await expect(listUsers()).rejects.toMatchObject({ status: 403 });
  expect([requests.length - count, showAlert.mock.calls.length]).toEqual([0, 0]);

  await setAuthTokenOrganization("outdated");
  service.control.fail("workstation/users", { how: "status", status: 403 });
  await expect(listUsers()).rejects.toMatchObject({ status: 403 });
  expect(showAlert).toHaveBeenCalledExactlyOnceWith("Error", "The Workstation Session has expired.");
  expect(stopWorkstationModeAndReroot).toHaveBeenCalledTimes(2);
  expect(requests.at(-1)).toMatchObject({
    headers: { authorization: "Bearer outdated" },
    body: { cursor: "", deviceId: await localUniqueIdPromise },
  });
});

test("a refusal is told at once, other failures after 3 s at most, though the maintenance check has no answer", async () => {
  const now = vi.fn<() => void>();
  checkMaintenanceMode.mockReturnValue(new Promise(() => {}));
  onTestFinished(() => void checkMaintenanceMode.mockResolvedValue(false));
  await expect(apiFetch("code/verify", { method: "POST", data: {} })).rejects.toBeInstanceOf(HTTPError);

  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  vi.spyOn(globalThis, "fetch").mockRejectedValueOnce(new TypeError("Load failed"));
  const call = apiFetch("code/verify").catch(now);
  await vi.advanceTimersByTimeAsync(2900);
  expect(now).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(100);
  await call;
  expect(now.mock.lastCall).toMatchObject([{ message: "Network request failed" }]);
});

test.each(["hang", "status"] as const)("what comes after a sign-out is nobody's (%s)", async (how) => {
  service.control.fail("code/signin", { how, status: 500 });
  const call = apiFetch("code/signin", { method: "POST", data: { credential: service.people.admin } });
  endSession();
  service.control.release();
  await expect(call).rejects.toBeInstanceOf(SessionEnded);
});

test("an answer that breaks off in the middle has failed", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const body = new ReadableStream({ start: (stream) => stream.enqueue(new TextEncoder().encode("{")) });
  vi.spyOn(globalThis, "fetch").mockResolvedValueOnce(new Response(body));
  const call = apiFetch("code/signin");
  await Promise.all([
    expect(call).rejects.toThrow("Network request failed"),
    vi.advanceTimersByTimeAsync(60_000),
  ]);
});

test("a call on a dead connection fails after a minute, and doesn't arrive beside the next one", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const sent = vi.spyOn(globalThis, "fetch");
  service.control.fail("code/signin", { how: "hang" });
  const call = apiFetch("code/signin", { method: "POST", data: {} });
  await Promise.all([
    expect(call).rejects.toThrow("Network request failed"),
    vi.advanceTimersByTimeAsync(60_000),
  ]);
  expect(sent.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
});
