import { expect, test, vi } from "vitest";

test("lists can be sorted without a change also where the engine can't do it", async () => {
  Reflect.deleteProperty(Array.prototype, "toSorted");
  vi.resetModules();
  await import("#/platform/runtime/missingBuiltIns");
  const list = [10, 9, 1];
  expect(list.toSorted((a, b) => a - b)).toEqual([1, 9, 10]);
  expect(list.toSorted()).toEqual([1, 10, 9]);
  expect(list).toEqual([10, 9, 1]);
});
