import { expect, test } from "vitest";
import { IFormRowType } from "#/data/schema.generated";
import { countCompletedSteps, getNextRowId, getUnfilledRows } from "#/workorders/shared/unfilledRows";

const { Header, Checklist, Radio, Text, File } = IFormRowType;
const rows = [
  { id: 1, type: Header },
  { id: 2, type: Checklist, choices: ["Soap"], value: "[]" },
  { id: 3, type: Checklist, choices: [] },
  { id: 4, type: Checklist, choices: ["Soap"], value: '["Soap"]' },
  { id: 5, type: Text, value: "" },
  { id: 6, type: File, valueAttachments: [{}] },
  { id: 7, type: File, valueAttachments: [] },
  { id: 8, type: Radio, choices: [] },
];

test("headings, and fields without the options to choose from, are neither open nor completed", () => {
  expect(getUnfilledRows(rows).map(({ id }) => id)).toEqual([2, 5, 7]);
  expect(countCompletedSteps(rows)).toBe(2);
});

test.each([
  [undefined, 2],
  [2, 5],
  [6, 2],
  [7, undefined],
])("from row %s, Next leads to %s", (focused, next) => {
  expect(getNextRowId(rows, focused)).toBe(next);
});
