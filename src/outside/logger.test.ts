import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { logger } from "#/outside/logger";

vi.hoisted(() => {
  process.env.EXPO_PUBLIC_ERROR_REPORTING_KEY = "key-1";
});

/** What the error-reporting service received. */
let received: { access_token: string; data: Record<string, unknown> }[] = [];
let connection: "good" | "lost" | "dead" = "good";

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, "warn").mockImplementation(() => {});
  received = [];
  connection = "good";
  vi.stubGlobal("fetch", async (_url: string, { body }: { body: string }) => {
    if (connection === "lost") throw new TypeError("Failed to fetch");
    if (connection === "dead") return new Promise(() => {});
    received.push(JSON.parse(body));
    return new Response("{}");
  });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("reports errors with their context and person, without secrets", async () => {
  logger.setUser({ user: { id: 7 } });
  const error = new TypeError("GET https://app.example/join?token=abc failed for ann@mill.example");
  error.stack = `TypeError: GET failed
    at send (address at index.android.bundle:1:345)
    at async Promise.all (index 0)
    at https://app.example/index.js?token=abc:12:3
join@https://app.example/index.js:4:5`;
  logger.error(error, {
    from: "Invite::open",
    workOrderId: 12,
    headers: { Authorization: "Bearer abc", accept: "json" },
    payload: { token: "abc", creator_name: "Ann", type: "ORGANIZATION_INVITE_LINK" },
    filters: JSON.stringify({ title: "Ann's pump", tagLabel: ["Ann's"], assignee: [7] }),
    errors: [{ fieldPath: "comment.text", fieldValue: "Ask Ann", error: "Too long" }],
  });
  await vi.runAllTimersAsync();

  expect(received).toHaveLength(1);
  expect(received[0]).toMatchObject({
    access_token: "key-1",
    data: {
      level: "error",
      person: { id: "7" },
      body: {
        trace: {
          exception: { class: "TypeError", message: "GET https://app.example/join failed for [removed]" },
          frames: [
            { method: "join", filename: "https://app.example/index.js", lineno: 4, colno: 5 },
            { method: "?", filename: "https://app.example/index.js", lineno: 12, colno: 3 },
            { method: "send", filename: "index.android.bundle", lineno: 1, colno: 345 },
          ],
        },
      },
      custom: {
        from: "Invite::open",
        workOrderId: 12,
        payload: { type: "ORGANIZATION_INVITE_LINK" },
        filters: '{"title":"[removed]","tagLabel":"[removed]","assignee":[7]}',
      },
    },
  });
  expect(JSON.stringify(received)).not.toMatch(/abc|ann/i);
});

test("leaves out lost connections that hurt nobody", async () => {
  const lost = new Error("Network request failed");
  logger.error(lost, { from: "requestVersionData" });
  logger.error(lost, { from: "Storage::getAuthToken" });
  logger.error(new Error("branch_force_new_session"));
  dispatchEvent(Object.assign(new Event("unhandledrejection"), { reason: lost }));
  dispatchEvent(new ErrorEvent("error", { error: new Error("Nobody caught me") }));
  await vi.runAllTimersAsync();

  expect(received.map(({ data }) => data.custom)).toEqual([{ from: "Storage::getAuthToken" }, {}]);
});

test.for(["lost", "dead"] as const)("keeps reports while the connection is %s", async (trouble) => {
  connection = trouble;
  logger.warn("first");
  logger.info("second");
  await vi.advanceTimersByTimeAsync(5000);
  connection = "good";
  await vi.advanceTimersByTimeAsync(100_000);

  expect(received.map(({ data }) => data.body)).toEqual([
    { message: { body: "first" } },
    { message: { body: "second" } },
  ]);
});
