import { expect, test, vi } from "vitest";
import { callSoon } from "#/platform/device/callSoon";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";

vi.mock("#/platform/device/appState", () => ({
  getAppState: () => "background",
  isActive: (state: string) => state === "active",
  onAppStateChange: () => () => {},
}));

test("what is cancelled while the app is away isn't called", async () => {
  vi.stubGlobal("requestIdleCallback", (run: () => void) => setTimeout(run));
  const callback = vi.fn<() => void>();
  callSoon(callback, 60_000)();
  callSoon(callback, 60_000);
  await timeoutPromise(100);
  expect(callback).toHaveBeenCalledTimes(1);
});
