/*
 * Checks how `groupActivity` splits and orders a stream that runs from the oldest message to the
 * newest.
 */
import { expect, test } from "vitest";
import { groupActivity } from "#/messaging/shared/activity/groupActivity";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";

test("runs of one work order form groups, newest first; other messages join the run before them", () => {
  // The ids are the positions, 0 to 5. Message 4 has no work order and joins 3 under 20, while 0
  // has no run before it and stands alone. Message 5 is about 10 again but starts a new group,
  // since 20 came between.
  const data = [null, 10, 10, 20, null, 10].map(
    (id, index) => ({ id: index, parent: id && { __typename: "WorkOrder", id } }) as ThreadMessage,
  );
  const groups = groupActivity({ thread: { data } });
  expect(groups.map(({ workOrder, data }) => [workOrder?.id, data.map(({ id }) => id)])).toEqual([
    [10, [5]],
    [20, [4, 3]],
    [10, [2, 1]],
    [undefined, [0]],
  ]);
});
