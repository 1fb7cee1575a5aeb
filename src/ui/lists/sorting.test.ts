import { expect, test } from "vitest";
import { makeSortByKey, sortByDateKeyDesc, sortByStringKeyAlphabetical } from "#/ui/lists/sorting";

test("names are sorted as people read them, and the given list stays as it is", () => {
  const pumps = [{ name: "Pump 10" }, { name: "pump 9" }, { name: "Pump 1" }, { name: "Élévateur" }];
  const given = [...pumps];
  expect(sortByStringKeyAlphabetical("name", pumps).map(({ name }) => name)).toEqual([
    "Élévateur",
    "Pump 1",
    "pump 9",
    "Pump 10",
  ]);
  expect(pumps).toEqual(given);
});

test("dates and numbers come largest first, equal ones in their former order", () => {
  const old = { id: 1, at: "2021-03-01T23:59:59.000Z" };
  const twins = [2, 3].map((id) => ({ id, at: "2021-03-02T10:00:00.000Z" }));
  expect(sortByDateKeyDesc("at", [old, ...twins])).toEqual([...twins, old]);
  expect(makeSortByKey<{ n: number }>("n", -1)([{ n: 10 }, { n: 9 }])).toEqual([{ n: 9 }, { n: 10 }]);
});
