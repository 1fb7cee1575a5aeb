import { expect, test } from "vitest";
import { makeSearch } from "#/i18n/strings";

test.each([
  ["l'etang", "Garage de l’Étang"],
  ["46 cm", "Lames 46\u00a0cm"],
  [" FILTER ", "Oil filter"],
  ["oil filter", "Oil  filter"],
  ["boiler - north", "Boiler – North"],
  ["pump \u200b", "Feed\u00adpump"],
])("%j finds %j", (typed, name) => {
  expect(makeSearch(typed)(name)).toBe(true);
  expect(makeSearch(`${typed}x`)(name)).toBe(false);
});
