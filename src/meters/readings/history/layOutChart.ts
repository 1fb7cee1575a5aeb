import { scaleLinear, scaleTime } from "d3-scale";
import { curveMonotoneX, line } from "d3-shape";
import { showNumber } from "#/i18n/numbers";

export const CHART_HEIGHT = 230;
/** How much room a date takes on the time axis. */
export const TIME_LABEL_WIDTH = 90;

/** Between the labels of an axis and its line. */
export const LABEL_GAP = 6;
/** Of a digit, at the labels' size of 12. */
const DIGIT_WIDTH = 7;

const MARGIN = { top: 30, right: 30, bottom: 50 };
/** The room for the values' labels, by the digits of the longest value. A minus counts as a digit. Some need more. */
const LEFT_MARGINS: Record<number, number> = { 4: 55, 5: 60, 6: 65, 7: 75, 8: 80, 9: 85 };

const MINUTE = 60_000;

const labelValue = (value: number): string =>
  showNumber(Math.abs(value) >= 1e9 ? value.toExponential(1) : value);

export interface ChartReading {
  value: number;
  createdAt: string;
}

function getRange(numbers: number[]): [number, number] {
  return [numbers.reduce((a, b) => Math.min(a, b)), numbers.reduce((a, b) => Math.max(a, b))];
}

/** An axis needs a length, also where all values are equal. */
const widen = ([least, most]: [number, number], by: number) =>
  least === most ? [least - by, most + by] : [least, most];

/** Where the line and the marks of both axes stand in a chart of this width. Needs at least one reading. */
export function layOutChart(readings: readonly ChartReading[], width: number) {
  // The history begins with the newest reading. Reversed first, readings of the same moment stay in order.
  const points = readings
    .map(({ value, createdAt }) => ({ value, time: Date.parse(createdAt) }))
    .toReversed()
    .toSorted((a, b) => a.time - b.time);
  const times = getRange(points.map(({ time }) => time));
  const values = getRange(points.map(({ value }) => value));

  const y = scaleLinear(widen(values, 1), [CHART_HEIGHT - MARGIN.bottom, MARGIN.top]).nice(4);
  const valueMarks = y.ticks(4).map((value) => ({ label: labelValue(value), y: y(value) }));

  const digits = Math.max(...values.map((value) => String(Math.trunc(value)).length));
  const longest = Math.max(...valueMarks.map(({ label }) => label.length));
  const box = {
    left: Math.max(LEFT_MARGINS[digits] ?? 45, longest * DIGIT_WIDTH + 2 * LABEL_GAP),
    right: width - MARGIN.right,
    top: MARGIN.top,
    bottom: CHART_HEIGHT - MARGIN.bottom,
  };
  const x = scaleTime(widen(times, MINUTE), [box.left, box.right]);

  const room = Math.max(Math.floor((box.right - box.left) / TIME_LABEL_WIDTH), 1);
  const ticks = x.ticks(room + 1);
  const timeMarks: { time: Date; x: number }[] = [];
  for (const time of ticks.length > 0 ? ticks : [new Date(times[0])]) {
    if (x(time) - (timeMarks.at(-1)?.x ?? -Infinity) >= TIME_LABEL_WIDTH)
      timeMarks.push({ time, x: x(time) });
  }

  return {
    box,
    times,
    values,
    path: line().curve(curveMonotoneX)(points.map(({ time, value }) => [x(time), y(value)])) ?? "",
    timeMarks,
    valueMarks,
  };
}
