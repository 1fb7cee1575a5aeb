import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Analytics } from "#/outside/Analytics";
import { emitNavigationEvent } from "#/platform/navigation/events";

vi.hoisted(() => {
  process.env.EXPO_PUBLIC_ANALYTICS_KEY = "key-1";
  // The first events leave when the module loads.
  vi.useFakeTimers();
});

interface Message {
  type: string;
  event?: string;
  userId?: string;
  anonymousId: string;
  traits?: object;
  properties?: object;
}

/** What the product-analytics service received. */
let received: Message[] = [];

beforeEach(() => {
  vi.spyOn(console, "info").mockImplementation(() => {});
  received = [];
  vi.stubGlobal("fetch", async (_url: string, { body }: { body: string }) => {
    const { batch }: { batch: Message[] } = JSON.parse(body);
    received.push(...batch);
    return new Response("{}");
  });
});

afterEach(() => {
  vi.unstubAllGlobals();
});

const getEvents = () =>
  received.map(({ event }) => event).filter((event) => !event?.startsWith("Application "));

test("each event carries the identity of whoever caused it", async () => {
  Analytics.setUserProperty({ appReviewOpenCount: 1 });
  Analytics.trackEvent("before");
  Analytics.setUser({ user: { id: 7, firstName: "Ann" }, organization: { id: 3, role: "ADMIN" } });
  Analytics.trackMutation("meter.create", { meterId: 5, userName: "Ann", title: undefined });
  Analytics.setUserProperty({ appReviewOpenCount: 2 });
  await vi.runOnlyPendingTimersAsync();
  Analytics.reset();
  // The signed-out app counts how often it is opened.
  Analytics.setUserProperty({ appReviewOpenCount: 3 });
  Analytics.trackEvent("after");
  await vi.runOnlyPendingTimersAsync();

  const [before, identify, group, mutation, property, after] = received.filter(
    ({ event }) => !event?.startsWith("Application "),
  );
  expect(before).toMatchObject({ type: "track", event: "before" });
  expect(before?.userId).toBeUndefined();
  expect(identify).toMatchObject({
    type: "identify",
    userId: "7",
    traits: { organizationId: "3", organizationRole: "ADMIN" },
  });
  expect(group).toMatchObject({ groupId: "3", traits: { organizationId: "3", groupType: "Organization" } });
  expect(mutation).toMatchObject({
    event: "Mutation::meter.create",
    userId: "7",
    properties: { meterId: 5 },
  });
  expect(property).toMatchObject({ userId: "7", traits: { appReviewOpenCount: 2 } });
  expect(after?.userId).toBeUndefined();
  expect(after?.anonymousId).not.toBe(before?.anonymousId);
  expect(JSON.stringify(received)).not.toContain("Ann");
});

test("tells which screens appear", async () => {
  for (const componentName of ["topbar.settings", "screens.workorders", "screens.workorder.details"]) {
    emitNavigationEvent("componentDidAppear", { componentId: componentName, componentName });
  }
  await vi.runOnlyPendingTimersAsync();

  expect(getEvents()).toEqual(["Screen::screens.workorder.details"]);
});
