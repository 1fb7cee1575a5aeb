import { expect, test } from "vitest";
import { groupByRole } from "#/people/list/groupByRole";

const sees = (value: string) => ({ workOrderViewAll: { value } });

test("groups people by role, except that those who haven't joined yet come last", () => {
  const groups = groupByRole([
    { id: 1, role: "ADMIN", isActive: false },
    { id: 2, role: "AUDITOR" },
    { id: 3, role: "MEMBER", permissions: sees("DENY") },
    { id: 4, role: "ADMIN", permissions: sees("DENY") },
    { id: 5, role: "MEMBER", permissions: sees("ALLOW") },
    { id: 6, role: "MEMBER" },
  ]);
  expect(groups.map(({ bucket, data }) => [bucket, ...data.map(({ id }) => id)])).toEqual([
    ["administrator", 4],
    ["fullUsers", 5, 6],
    ["fullUsersLimited", 3],
    ["unsupported", 2],
    ["inactive", 1],
  ]);
});
