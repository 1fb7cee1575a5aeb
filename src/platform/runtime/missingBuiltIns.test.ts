import { expect, test, vi } from "vitest";

test("`toSorted` exists where the engine lacks it, and leaves the list as it was", async () => {
  Reflect.deleteProperty(Array.prototype, "toSorted");
  vi.resetModules();
  await import("#/platform/runtime/missingBuiltIns");
  const list = [10, 9, 1];
  expect(list.toSorted((a, b) => a - b)).toEqual([1, 9, 10]);
  expect(list.toSorted()).toEqual([1, 10, 9]);
  expect(list).toEqual([10, 9, 1]);
});
