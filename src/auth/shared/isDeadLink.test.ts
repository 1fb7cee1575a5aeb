import { expect, test } from "vitest";
import { isDeadLink } from "#/auth/shared/isDeadLink";
import { HTTPError } from "#/data/rest/HTTPError";

test.each([
  [401, true],
  [404, true],
  [429, false],
  [503, false],
])("whether a link that is answered with %i is dead: %j", (status, isDead) => {
  expect(isDeadLink(new HTTPError("", { status, statusText: "" }))).toBe(isDead);
});
