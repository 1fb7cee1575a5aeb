import { expect, test } from "vitest";
import { getDaysLeft } from "#/people/shared/invite/link/expiry";

test.each([
  ["2026-03-08T11:59:59Z", 7],
  ["2026-03-08T12:00:00Z", 7],
  ["2026-03-08T12:59:59Z", 7],
  ["2026-03-02T18:00:00Z", 2],
  ["2026-03-01T12:00:01Z", 1],
  ["2026-03-01T11:00:00Z", 0],
])("at noon of 1 March, a link that ends at %s has %i days left", (expiresAt, days) => {
  expect(getDaysLeft(expiresAt, Date.parse("2026-03-01T12:00:00Z"))).toBe(days);
});
