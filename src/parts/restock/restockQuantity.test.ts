import { expect, test } from "vitest";
import { canRestock, getStockChange, stepQuantity } from "#/parts/restock/restockQuantity";

test.each([
  ["", "", 0, false],
  ["0.5", "", 0, false],
  ["2.7", "", 2, true],
  ["1,200", "", 1200, true],
  ["-2.7", " ", -2, false],
  ["-2.7", "Broken", -2, true],
  ["-", "Broken", undefined, false],
])("%j with the note %j is %j", (text, note, change, can) =>
  expect([getStockChange(text), canRestock(text, note)]).toEqual([change, can]),
);

test("plus and minus count on from what is typed", () => {
  expect(["", "1.5", "-0.9", "x"].map((text) => stepQuantity(text, 1))).toEqual(["1", "2.5", "0.1", ""]);
  expect(stepQuantity("", -1)).toBe("-1");
});
