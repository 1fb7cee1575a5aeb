/*
 * Checks that wanted statuses narrow the to-do list only where they belong to it, and that the
 * done list asks for done work orders whatever is wanted.
 */
import { expect, test } from "vitest";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { getListStatuses } from "#/workorders/shared/filters/getListStatuses";

const { Open, InProgress, OnHold, Done } = IWorkOrderStatus;

test.each([
  ["to-do", undefined, [Open, InProgress, OnHold]],
  ["to-do", [Done], [Open, InProgress, OnHold]],
  ["to-do", [Done, OnHold], [OnHold]],
  ["done", [Open], [Done]],
])("the %s list asked for %s asks for %s", (list, wanted, expected) => {
  expect(getListStatuses(list === "to-do", wanted)).toEqual(expected);
});
