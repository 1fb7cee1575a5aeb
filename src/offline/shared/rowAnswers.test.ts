import { expect, test } from "vitest";
import { IChecklistOperation } from "#/data/schema.generated";
import { replaces, withoutArrivedAnswers } from "#/offline/shared/rowAnswers";

const hold = (value: string | null, version = "9:00") => ({
  value,
  notes: null,
  files: [],
  filledAt: "",
  version,
});

test.each([
  { name: "is still missing", answer: "Worn", now: hold(null, "8:00"), left: "Worn", waits: false },
  { name: "has arrived", answer: "Worn", now: hold("Worn"), left: undefined, waits: false },
  { name: "was changed by somebody else", answer: "Worn", now: hold("Fine"), left: "Worn", waits: true },
  { name: "has arrived, and was corrected", answer: "Torn", now: hold("Worn"), left: "Torn", waits: false },
  { name: "has arrived, and was taken back", answer: "", now: hold("Worn"), left: "", waits: false },
  { name: "was corrected, but not seen since", answer: "Torn", now: hold("Fine"), left: "Torn", waits: true },
  { name: "was taken back, as by somebody else", answer: "", now: hold(null), left: undefined, waits: false },
])("an answer whose request got none, and that $name", ({ answer, now, left, waits }) => {
  const row = { value: answer, attempt: { sent: { value: "Worn" }, held: "8:00" } };
  const sorted = withoutArrivedAnswers(row, now);
  expect([sorted.value, !!sorted.refusal]).toEqual([left, waits]);
});

const { Add, Remove } = IChecklistOperation;
const tick = (...items: string[]) => ({ checklistOperations: items.map((value) => ({ op: Add, value })) });

test.each([
  { answers: { value: "Fine" }, now: hold("Leaks"), expected: true },
  { answers: { value: "Fine" }, now: hold("Fine"), expected: true },
  { answers: { value: "Fine" }, now: { ...hold(null), notes: "Ask Ann" }, expected: false },
  { answers: { notes: "Oiled" }, now: { ...hold("Fine"), notes: "Ask Ann" }, expected: true },
  { answers: { notes: "Oiled" }, now: hold("Fine"), expected: true },
  { answers: tick("Belt", "Oil"), now: hold('["Belt"]'), expected: false },
  { answers: tick("Belt"), now: hold('["Belt"]'), expected: true },
  {
    answers: {
      checklistOperations: [
        { op: Remove, value: "Belt" },
        { op: Add, value: "Oil" },
      ],
    },
    now: hold('["Belt"]'),
    expected: true,
  },
])("whether $answers replace what stands in $now.value and $now.notes: $expected", (row) => {
  expect(replaces(row.answers, row.now)).toBe(row.expected);
});
