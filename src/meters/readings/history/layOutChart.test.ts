import { expect, test } from "vitest";
import { LABEL_GAP, layOutChart, TIME_LABEL_WIDTH } from "#/meters/readings/history/layOutChart";

const at = (hour: number, value: number) => ({ value, createdAt: new Date(hour * 3_600_000).toISOString() });

test.each([
  ["one reading", [at(1, 5)]],
  ["equal values", [at(3, 5), at(2, 5), at(1, 5)]],
  ["equal times", [at(1, 7), at(1, 5)]],
  ["readings out of order", [at(3, -2), at(1, 0.5), at(2, 9)]],
  ["2,000 readings", Array.from({ length: 2000 }, (_, hour) => at(2000 - hour, 1000 * Math.sin(hour)))],
])("%s: the line stays in its box and runs forwards, and the labels keep apart", (_, readings) => {
  const { path, box, timeMarks, valueMarks } = layOutChart(readings, 412);
  const points = [...path.matchAll(/([^MLC,]+),([^MLCZ,]+)/g)].map(([, x, y]) => ({
    x: Number(x),
    y: Number(y),
  }));
  const across = points.map(({ x }) => x);

  expect(points.length).toBeGreaterThanOrEqual(readings.length);
  expect(points.every(({ x, y }) => box.left <= x && x <= box.right && box.top <= y && y <= box.bottom)).toBe(
    true,
  );
  expect(across).toEqual(across.toSorted((a, b) => a - b));
  expect([timeMarks.length > 0, valueMarks.length > 1]).toEqual([true, true]);
  expect(
    timeMarks.every(({ x }, index) => x - (timeMarks[index - 1]?.x ?? -Infinity) >= TIME_LABEL_WIDTH),
  ).toBe(true);
});

test.each([[0.00125], [-5e10], [123456.75]])(
  "the labels of values up to %s fit beside the chart",
  (value) => {
    const { box, valueMarks } = layOutChart([at(1, 0), at(2, value)], 412);
    const longest = Math.max(...valueMarks.map(({ label }) => label.length));
    // A digit of this font is 6.7 wide.
    expect(box.left - LABEL_GAP).toBeGreaterThan(longest * 6.7);
  },
);
