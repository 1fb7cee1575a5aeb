import { expect, test, vi } from "vitest";
import { getPauseInput } from "#/settings/notifications/pauses";

vi.stubEnv("TZ", "America/New_York");

test.each([
  ["pause30min", "2026-03-02T23:45:00", "2026-03-03T00:15:00"],
  ["pauseTomorrow", "2026-03-02T01:00:00", "2026-03-03T06:59:59.999"],
  // The night in which summer time begins.
  ["pauseTomorrow", "2026-03-07T12:00:00", "2026-03-08T06:59:59.999"],
  // A Saturday, and a Sunday.
  ["pauseNextWeek", "2026-02-07T12:00:00", "2026-02-09T06:59:59.999"],
  ["pauseNextWeek", "2026-02-08T12:00:00", "2026-02-16T06:59:59.999"],
] as const)("%s at %s lasts until %s", (choice, now, end) => {
  expect(getPauseInput(choice, new Date(now))).toStrictEqual({
    notificationsPausedUntil: new Date(end).toISOString(),
  });
});
