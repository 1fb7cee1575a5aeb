/*
 * Checks how messages are grouped into runs and where the unread marker and pending messages land
 * in the list. The helpers build messages from an author and a minute, which also serves as the
 * id, so expected orders can be read as times.
 */
import { expect, test } from "vitest";
import type { PendingMessage } from "#/data/store/pendingMessages";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { getRunPosition, getThreadItems } from "#/messaging/threads/list/threadItems";

const ME = 1;
const at = (minute: number) => new Date(minute * 60_000).toISOString();
const said = (author: number, minute: number, __typename = "UserTextMessage") =>
  ({
    __typename,
    id: minute,
    author: { id: author },
    createdAt: at(minute),
    clientId: `local-${minute}`,
  }) as ThreadMessage;
const waiting = (localId: string): PendingMessage => ({ localId, createdAt: at(99), status: "PRISTINE" });

// A bracket opens where a run begins and closes where it ends. At 15 minutes the second message
// opens a new run, yet the first isn't closed, because the end is judged by the next author and
// not by the pause.
test.each([
  ["14 minutes apart", [said(2, 0), said(2, 14)], [], "(. .)"],
  ["15 minutes apart", [said(2, 0), said(2, 15)], [], "(. (.)"],
  ["two authors", [said(2, 0), said(3, 1)], [], "(.) (.)"],
  ["a change between", [said(2, 0), said(2, 1, "SystemGenericMessage"), said(2, 2)], [], "(.) . (.)"],
  ["a pending message after one's own", [said(ME, 0)], [waiting("a")], "(."],
])("runs: %s", (_, messages, pendingMessages, runs) => {
  const positions = messages.map((_, index) =>
    getRunPosition({ messages, pendingMessages, userId: ME }, index),
  );
  expect(
    positions
      .map((run) => `${run.isFirstInSequence ? "(" : ""}.${run.isLastInSequence ? ")" : ""}`)
      .join(" "),
  ).toBe(runs);
});

test("the marker stands above the first new message of others, and what has arrived is no longer pending", () => {
  // Read up to minute 2, so 3, 4 and 5 are new. 3 is the person's own, which puts the marker
  // before 4. "local-3" matches the clientId of message 3 and drops out; "b" stays as the newest.
  const items = getThreadItems({
    messages: [said(2, 1), said(ME, 3), said(2, 4), said(2, 5)],
    pendingMessages: [waiting("local-3"), waiting("b")],
    readMarker: at(2),
    userId: ME,
  });
  expect(items.map(({ id }) => id)).toEqual(["b", 5, 4, "UnreadMarker", 3, 1]);
});

test.each([
  ["an older one is read", 2, ["UnreadMarker"]],
  ["all are new, and older ones may be", 0, []],
])("while there are older messages, the marker stands only where %s", (_, readAt, markers) => {
  // Read at 2, message 1 is old and the marker's place is certain. Read at 0, both are new and the
  // first new one may not be loaded.
  const messages = [said(2, 1), said(2, 3)];
  const items = getThreadItems({ messages, hasMore: true, readMarker: at(readAt), userId: ME });
  expect(items.flatMap(({ id }) => (id === "UnreadMarker" ? [id] : []))).toEqual(markers);
});
