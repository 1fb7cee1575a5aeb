import { expect, test } from "vitest";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";

test("people and teams go into separate lists and keep their order; anything else is left out", () => {
  const assignees = [
    { __typename: "User", id: 1 },
    { __typename: "Team", id: 2 },
    { __typename: "User", id: 3 },
    { __typename: "Vendor", id: 4 },
  ];
  expect(splitAssigneeIds(assignees)).toEqual({ userIds: [1, 3], teamIds: [2] });
  expect(splitAssigneeIds(null)).toEqual({ userIds: [], teamIds: [] });
});
