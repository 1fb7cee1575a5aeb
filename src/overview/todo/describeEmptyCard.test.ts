import { expect, test } from "vitest";
import { describeEmptyCard } from "#/overview/todo/describeEmptyCard";

const all = { createWorkOrder: true, createTeam: true, invite: true };
const none = { createWorkOrder: false, createTeam: false, invite: false };

test.each([
  [{ orgTeamsCount: 2, myTeamsCount: 1, selectedTeam: {} }, all, "selectedTeam", "createWorkOrder"],
  [{ orgTeamsCount: 2, myTeamsCount: 1 }, { ...all, createWorkOrder: false }, "myTeams", undefined],
  [{ orgTeamsCount: 2, myTeamsCount: 0 }, all, "notInTeams", "createTeam"],
  [{ orgTeamsCount: 2, myTeamsCount: 0 }, none, "notInTeams", undefined],
  [{ orgTeamsCount: 0, myTeamsCount: 0 }, { ...all, createTeam: false }, "noTeams", "invite"],
])("the empty team card with %j and the rights %j", (teams, may, reason, action) => {
  expect(describeEmptyCard({ optionKey: "team", ...teams }, may)).toEqual({ reason, action });
});
