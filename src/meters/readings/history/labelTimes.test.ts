import { enGB } from "date-fns/locale/en-GB";
import { expect, test } from "vitest";
import { labelTimes } from "#/meters/readings/history/labelTimes";

test.each([
  [
    ["01T00:00", "08T00:00"],
    ["1 Mar 2024", "8 Mar 2024"],
  ],
  [
    ["01T15:00", "01T21:00", "02T03:00"],
    ["15:00\n1 Mar 2024", "21:00", "03:00\n2 Mar 2024"],
  ],
  [
    ["01T15:00:00", "01T15:00:30"],
    ["15:00:00\n1 Mar 2024", "15:00:30"],
  ],
])("%j are told apart", (marks, labels) => {
  const times = marks.map((mark) => new Date(`2024-03-${mark}`));
  expect(labelTimes(times, enGB)).toEqual(labels);
});
