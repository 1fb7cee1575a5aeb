import { expect, test, vi } from "vitest";

/** The phone's own, which the browser's replaces here. */
const { isSecondTap } = await vi.importActual<typeof import("./doubleTap")>("./doubleTap.ts");

const tap = (timestamp: number, pageX: number, pageY: number) =>
  isSecondTap({ nativeEvent: { pageX, pageY, timestamp } });

test("a phone's second tap is soon after the first, and close to it", () => {
  expect(tap(1000, 100, 100)).toBe(false);
  expect(tap(1300, 110, 95)).toBe(true);
  // Rows are higher than that.
  expect(tap(1400, 110, 143)).toBe(false);
  expect(tap(2000, 110, 143)).toBe(false);
});
