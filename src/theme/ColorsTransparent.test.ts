import { expect, test } from "vitest";
import { ColorsTransparent } from "#/theme/ColorsTransparent";

test.each([
  [ColorsTransparent.accent(0.2), "#1887fc33"],
  [ColorsTransparent.black(0), "#1a1a1a00"],
  [ColorsTransparent.black(0.5), "#1a1a1a7f"],
  [ColorsTransparent.legacyLightGray(1), "#ECEFF2ff"],
])("%s is %s", (color, expected) => {
  expect(color).toBe(expected);
});
