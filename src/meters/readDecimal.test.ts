import { expect, test } from "vitest";
import { readDecimal } from "#/meters/readDecimal";

test.each([
  { decimal: ".", text: " 12.5 ", value: 12.5 },
  { decimal: ".", text: "12,5", value: undefined },
  { decimal: ",", text: "-12,5", value: -12.5 },
  { decimal: ",", text: "12.5", value: 12.5 },
  { decimal: ",", text: "1.200,5", value: undefined },
])('"$text" is $value on a phone that writes 0$decimal5', ({ decimal, text, value }) => {
  expect(readDecimal(text, { decimal })).toBe(value);
});
