import { expect, test, vi } from "vitest";
import { openAddress } from "#/platform/links/openAddress";

test("a double tap opens an address once", async () => {
  vi.useFakeTimers();
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const tap = async (name: string) => {
    await openAddress(`https://docs.example/${name}`);
    vi.advanceTimersByTime(200);
    return open.mock.calls.length;
  };
  expect([await tap("terms"), await tap("terms"), await tap("privacy")]).toEqual([1, 1, 2]);
  vi.advanceTimersByTime(1000);
  expect(await tap("privacy")).toBe(3);
});
