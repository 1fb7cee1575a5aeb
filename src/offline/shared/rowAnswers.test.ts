import { expect, test } from "vitest";
import { withoutArrivedAnswers } from "#/offline/shared/rowAnswers";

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
