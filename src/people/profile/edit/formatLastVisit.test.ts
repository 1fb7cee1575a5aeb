import { expect, test } from "vitest";
import { i18n } from "#/i18n/i18n";
import { formatLastVisit } from "#/people/profile/edit/formatLastVisit";

test.each([
  [null, "Didn’t join yet"],
  ["2026-03-09T16:00:00Z", "Today"],
  ["2026-03-09T06:00:00Z", "Yesterday"],
  ["2026-03-09T00:00:00Z", "2 days ago"],
])("at noon of 10 March, a visit at %s reads %s", (visit, text) => {
  expect(formatLastVisit(i18n, visit, Date.parse("2026-03-10T12:00:00Z"))).toBe(text);
});
