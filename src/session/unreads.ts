/*
 * Turns the service's unread counts per organization into the one object that the context carries.
 * The current organization's counts are kept one by one, while all organizations are summed up
 * into totals by id.
 */
import { createContext } from "react";
import type { IOrgUserUnreadsFragment } from "#/session/OrgUserUnreadsFragment.generated";
import type { IUserUnreadsQuery } from "#/session/UserUnreadsQuery.generated";
import { DEFAULT_UNREADS, type Unreads } from "#/data/store/settings";

export const UserUnreadsContext = createContext(DEFAULT_UNREADS);

/**
 * Two of the counts may be missing and then add 0: 2 + 3 + 1 + 0 + 4 gives 10.
 */
const getTotal = (counts: IOrgUserUnreadsFragment): number =>
  counts.unreadConversationsCount +
  counts.unreadWorkOrdersCount +
  counts.unreadDoneWorkOrdersCount +
  (counts.unreadWorkRequestsCount ?? 0) +
  (counts.pendingWorkRequestCount ?? 0);

/** The counts of the current organization beside the totals of all. */
export function getUnreads(me: IUserUnreadsQuery["me"]): Unreads {
  const organizations = me?.organizations ?? [];
  const currentId = me?.organization?.id;
  // The first organization stands in when the current id is unknown or not in the list.
  const current = organizations.find(({ id }) => id === currentId) ?? organizations[0];
  const counts = current?.unreadCounts;
  if (!counts) return DEFAULT_UNREADS;

  // Organizations without counts are dropped here, so they have no key in `organizationsUnreads`
  // instead of a 0.
  const totals = organizations.flatMap(({ id, unreadCounts }) =>
    unreadCounts ? [{ id, total: getTotal(unreadCounts) }] : [],
  );
  return {
    unreadConversationsCount: counts.unreadConversationsCount,
    unreadWorkOrdersCount: counts.unreadWorkOrdersCount,
    unreadDoneWorkOrdersCount: counts.unreadDoneWorkOrdersCount,
    unreadWorkRequestsCount: counts.unreadWorkRequestsCount ?? 0,
    pendingWorkRequestCount: counts.pendingWorkRequestCount ?? 0,
    organizationsUnreads: Object.fromEntries(totals.map(({ id, total }) => [id, total])),
    otherOrgsUnreadCount: totals.reduce((sum, { id, total }) => (id === currentId ? sum : sum + total), 0),
  };
}
