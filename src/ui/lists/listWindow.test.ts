import { expect, test } from "vitest";
import { approach, getRange, getSpacers, makeHeights } from "#/ui/lists/listWindow";

/** Ten sections of a header and nine rows. */
const entries = Array.from({ length: 100 }, (_, index) => ({
  key: String(index),
  isHeader: index % 10 === 0,
}));
const heights = makeHeights();
heights.set({ key: "0", header: "true" }, 40);
heights.set({ key: "1" }, 100);
heights.set({ key: "3" }, 150);

const offsets = heights.getOffsets(entries);

test("finds the entries between two distances from the top, by measured and guessed heights", () => {
  // The header ends at 40, the rows at 140, 240, 390 (the third was measured), 490 and so on.
  expect(getRange(offsets, 240, 400)).toEqual({ first: 3, last: 5 });
  expect(getRange(offsets, 0, 10)).toEqual({ first: 0, last: 1 });
  expect(getRange(offsets, 1e6, 2e6)).toEqual({ first: 100, last: 100 });
});

test("spacers and rendered rows together are always as high as the whole list", () => {
  const total = 10 * 40 + 90 * 100 + 50;
  for (const hasStickyHeaders of [false, true]) {
    const { before, after, beforePinned, pinned } = getSpacers(
      entries,
      offsets,
      { first: 25, last: 29 },
      hasStickyHeaders,
    );
    expect(pinned).toBe(hasStickyHeaders ? 20 : undefined);
    expect(before + after + beforePinned + (hasStickyHeaders ? 40 : 0) + 4 * 100).toBe(total);
  }
});

test("a wanted range is reached in small steps from anywhere", () => {
  const wanted = { first: 40, last: 60 };
  for (const start of [
    { first: 0, last: 12 },
    { first: 50, last: 55 },
    { first: 58, last: 90 },
    { first: 0, last: 0 },
  ]) {
    let shown = start;
    for (let step = 0; step < 6; step++) {
      const next = approach(shown, wanted, 4);
      const isNew = (index: number) => index < shown.first || index >= shown.last;
      const added = Array.from({ length: next.last - next.first }, (_, index) => next.first + index).filter(
        isNew,
      );
      expect(added.length).toBeLessThanOrEqual(4);
      shown = next;
    }
    expect(shown).toEqual(wanted);
  }
});
