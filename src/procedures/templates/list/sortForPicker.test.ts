import { expect, test } from "vitest";
import { sortForPicker } from "#/procedures/templates/list/sortForPicker";

const by = (id: number, firstName: string) => ({ id, firstName, lastName: "X" });

test("own templates first, then those of nobody, then the others by creator", () => {
  const templates = [
    { title: "zoe's", creator: by(2, "Zoe") },
    { title: "b", creator: by(1, "Max") },
    { title: "ann's", creator: by(3, "Ann") },
    { title: "a10", creator: by(1, "Max") },
    { title: "nobody's", creator: null },
    { title: "a2", creator: by(1, "Max") },
  ];
  expect(sortForPicker(templates, 1).map(({ title }) => title)).toEqual([
    "a2",
    "a10",
    "b",
    "nobody's",
    "ann's",
    "zoe's",
  ]);
});
