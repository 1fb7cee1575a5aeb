import { expect, test } from "vitest";
import { groupWithParent } from "#/equipment/shared/lists/groupWithParent";

const rows = [
  { id: 4, parentId: 3 },
  { id: 3, parentId: 1 },
  { id: 2 },
  { id: 5, parentId: 9 },
  { id: 9, archivedAt: "2026-01-01" },
  { id: 1 },
  { id: 6, parentId: 1 },
];

test("children follow their parents at any depth, and an orphan keeps its place, also that of a deleted parent", () => {
  expect(groupWithParent(rows).map(({ id }) => id)).toEqual([2, 5, 1, 3, 4, 6]);
});

test("only orphans become rows of the top level", () => {
  const children = groupWithParent(rows).filter(({ parentId }) => parentId);
  expect(children.map(({ id }) => id)).toEqual([3, 4, 6]);
});
