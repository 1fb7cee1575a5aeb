import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Network } from "#/platform/network/network";

let report: (network: Partial<Network>) => void;
vi.mock("#/platform/network/network", () => ({
  onNetworkChange: (listener: (network: Network) => void) => {
    report = (network) =>
      listener({ type: "wifi", isConnectionExpensive: null, isInternetReachable: true, ...network });
  },
}));

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetModules();
});
afterEach(() => vi.useRealTimers());

test("a connection is stable ten seconds after its last real change, and stays so on another network", async () => {
  const { getZLNetworkState } = await import("#/data/useZLNetworkState");
  expect(getZLNetworkState()).toMatchObject({ type: "unknown", isInternetReachable: null });

  report({});
  vi.advanceTimersByTime(6_000);
  report({});
  vi.advanceTimersByTime(3_999);
  expect(getZLNetworkState().isNetworkStable).toBe(false);
  vi.advanceTimersByTime(1);
  expect(getZLNetworkState().isNetworkStable).toBe(true);

  report({ type: "cellular", isConnectionExpensive: true });
  expect(getZLNetworkState()).toMatchObject({ type: "cellular", isNetworkStable: true });
});

test("an outage is stable after five seconds, and its end at once", async () => {
  const { getZLNetworkState } = await import("#/data/useZLNetworkState");
  report({});
  vi.advanceTimersByTime(10_000);
  report({ isInternetReachable: false });
  expect(getZLNetworkState().isNetworkStable).toBe(false);
  vi.advanceTimersByTime(5_000);
  expect(getZLNetworkState().isNetworkStable).toBe(true);
  report({});
  expect(getZLNetworkState()).toMatchObject({ isInternetReachable: true, isNetworkStable: true });
});
