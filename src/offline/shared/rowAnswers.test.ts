import { expect, test } from "vitest";
import { withoutArrivedAnswers } from "#/offline/shared/rowAnswers";

const hold = (value: string | null, filledAt: string | null = null) => ({
  value,
  notes: null,
  files: [],
  filledAt,
});

test.each([
  { name: "is still missing", answer: "Worn", now: hold(null), left: "Worn" },
  { name: "has arrived", answer: "Worn", now: hold("Worn", "9:00"), left: undefined },
  { name: "was changed by somebody else", answer: "Worn", now: hold("Fine", "9:00"), left: undefined },
  {
    name: "was changed by the person on another device",
    answer: "Worn",
    now: { ...hold("Fine", "9:00"), isOwn: true },
    left: undefined,
  },
  { name: "has arrived, and was changed since", answer: "Torn", now: hold("Worn", "9:00"), left: "Torn" },
  { name: "has arrived, and was taken back", answer: "", now: hold("Worn", "9:00"), left: "" },
  { name: "was taken back, but may yet arrive", answer: "", now: hold(null), left: "" },
  {
    name: "was taken back, and answered by somebody else",
    answer: "",
    now: hold("Fine", "9:00"),
    left: undefined,
  },
])("an answer whose request got none, and that $name", ({ answer, now, left }) => {
  const row = { value: answer, attempt: { sent: { value: "Worn" }, held: hold(null) } };
  expect(withoutArrivedAnswers(row, now).value).toBe(left);
});

test("a new answer counts beside a lost note, also if it stood there before a colleague's", () => {
  const row = { value: "PASS", notes: "Dry", attempt: { sent: { notes: "Dry" }, held: hold("PASS") } };
  expect(withoutArrivedAnswers(row, hold("FAIL", "9:00"))).toMatchObject({ value: "PASS", notes: "Dry" });
});
