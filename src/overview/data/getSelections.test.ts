import { expect, test } from "vitest";
import { getSelections } from "#/overview/data/getSelections";

const viewer = { userId: 7, teamIds: [], today: new Date(2026, 2, 9, 15).getTime() };

test("today and this week end at the device's midnight, and the week has eight days", () => {
  const { dueToday, completed } = getSelections(viewer);
  const end = new Date(2026, 2, 9, 23, 59, 59, 999).toISOString();
  expect(dueToday.filters.dueDateInterval).toEqual([new Date(2026, 2, 9).toISOString(), end]);
  expect(completed.dateRange).toEqual({ from: new Date(2026, 2, 2).toISOString(), to: end });
});

test("everything else excludes teams only for somebody who has some", () => {
  expect(getSelections(viewer).everythingElse.filters.not).toStrictEqual({ assignees: [7] });
  expect(getSelections({ ...viewer, teamIds: [3] }).everythingElse.filters.not).toEqual({
    assignees: [7],
    teams: [3],
  });
});
