/*
 * Checks how unread counts of several organizations are split into the current one's and the rest.
 */
import { expect, test } from "vitest";
import { getUnreads } from "#/session/unreads";

const counts = {
  unreadConversationsCount: 2,
  unreadWorkOrdersCount: 3,
  unreadDoneWorkOrdersCount: 1,
  pendingWorkRequestCount: 4,
};
const others = { unreadConversationsCount: 5, unreadWorkOrdersCount: 0, unreadDoneWorkOrdersCount: 0 };

test("counts the current organization apart from the others", () => {
  // The current organization stands second, so it must be found by id. Organization 7 totals 2 + 3
  // + 1 + 4 = 10; 9 has no counts and gets no entry.
  const organizations = [
    { id: 8, unreadCounts: others },
    { id: 7, unreadCounts: counts },
    { id: 9, unreadCounts: null },
  ];
  expect(getUnreads({ id: 1, organization: { id: 7 }, organizations })).toEqual({
    ...counts,
    unreadWorkRequestsCount: 0,
    organizationsUnreads: { 7: 10, 8: 5 },
    otherOrgsUnreadCount: 5,
  });
});
