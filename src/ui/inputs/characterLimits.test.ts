import { expect, test } from "vitest";
import { getCharacterLimitState } from "#/ui/inputs/characterLimits";

test.each([
  { length: 4055, maxLength: 4096, expected: { displayCharacterLimit: false, charsLeft: 41 } },
  { length: 4056, maxLength: 4096, expected: { displayCharacterLimit: true, charsLeft: 40 } },
  { length: 4097, maxLength: 4096, expected: { displayCharacterLimit: true, charsLeft: -1 } },
  { length: 4097, maxLength: 0, expected: { displayCharacterLimit: false } },
  { length: 4097, maxLength: undefined, expected: { displayCharacterLimit: false } },
])("$length characters of $maxLength", ({ length, maxLength, expected }) => {
  expect(getCharacterLimitState("a".repeat(length), { maxLength, warningLength: 40 })).toEqual(expected);
});

test("without arguments the limit of descriptions holds", () => {
  expect(getCharacterLimitState()).toEqual({ displayCharacterLimit: false, charsLeft: 4096 });
});
