// @vitest-environment happy-dom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { useBarcodeScanner } from "#/parts/scanner/useBarcodeScanner";

vi.mock("#/outside/Analytics", () => ({ Analytics: { trackEvent: () => {} } }));
vi.mock("#/platform/device/haptics", () => ({ triggerHaptic: () => {} }));
vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

type Read = [afterMilliseconds: number, code: string, cornersInside?: number];

/** Feeds the scanner with these reads, and returns the codes that it accepts. */
function scan(reads: Read[]): string[] {
  const accepted: string[] = [];
  const onRender = vi.fn<(scanner: ReturnType<typeof useBarcodeScanner>) => void>();
  function Scanner() {
    onRender(useBarcodeScanner(({ codeData }) => accepted.push(codeData)));
    return null;
  }
  const getScanner = () => onRender.mock.lastCall?.[0];
  act(() => createRoot(document.createElement("div")).render(<Scanner />));
  act(() => getScanner()?.onScanningAreaLayout({ x: 100, y: 100, width: 100, height: 100 }));
  for (const [pause, data, inside = 4] of reads) {
    // The other corners lie on the edge, which is outside.
    const corners = [0, 1, 2, 3].map((index) => ({ x: index < inside ? 150 : 200, y: 150 }));
    act(() => void vi.advanceTimersByTime(pause));
    act(() => getScanner()?.onRead({ data, type: "qr", corners }));
  }
  return accepted;
}

const repeat = (count: number, ...read: Read) => Array.from({ length: count }, () => read);

test.each<[string, Read[], string[]]>([
  ["50 ms apart, for exactly 350", repeat(8, 50, "A"), []],
  ["50 ms apart, for longer: once", repeat(30, 50, "A"), ["A"]],
  ["200 ms apart", repeat(3, 200, "A"), ["A"]],
  ["500 ms apart", repeat(2, 500, "A"), ["A"]],
  ["lost in between", repeat(3, 1500, "A"), []],
  ["half inside", repeat(2, 500, "A", 2), ["A"]],
  ["one corner inside", repeat(4, 500, "A", 1), []],
  [
    "outside in between",
    [
      [0, "A"],
      [200, "A", 0],
      [200, "A"],
    ],
    [],
  ],
  [
    "two codes in turn",
    [
      [0, "A"],
      [400, "B"],
      [400, "A"],
      [400, "B"],
    ],
    [],
  ],
])("reads %s", (_, reads, accepted) => expect(scan(reads)).toEqual(accepted));
