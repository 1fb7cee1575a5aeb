import type { Database } from "../data/Database";
import type { WorkOrderRow } from "../data/rows";
import { isThere } from "./isThere";
import { isConversationUnread, isRequestUnread, isWorkOrderUnread } from "./reading";
import { rightsOf } from "./rights";
import { isInvolved, teamIdsOf } from "./workOrders";
import { membershipOf } from "../Context";

/** The work orders of an organization that a person has to do with and that changed since they looked. */
export function unreadWorkOrders(db: Database, userId: number, organizationId: number) {
  const teamIds = teamIdsOf(db, userId, organizationId);
  const { caughtUpAt: start = "", doneReadAt } = membershipOf(db, userId, organizationId) ?? {};
  /** Done, and no newer than the person's last look at the list of done ones. */
  const isSeenAsDone = ({ status, updatedAt }: WorkOrderRow) =>
    status === "DONE" && updatedAt <= (doneReadAt ?? "");
  return db.workOrders
    .of(organizationId)
    .filter(
      (row) =>
        isThere(row) &&
        !isSeenAsDone(row) &&
        (row.updatedAt > start || (row.lastMessageSentAt ?? "") > start) &&
        isInvolved(row, userId, teamIds) &&
        isWorkOrderUnread(db, userId, row),
    );
}

export const unreadConversations = (db: Database, userId: number, organizationId: number) =>
  db.conversationsOfUser
    .get(userId)
    .filter((row) => row.organizationId === organizationId && isConversationUnread(db, userId, row));

/** News for who asked. Who decides about requests sees those that wait. */
export function unreadRequests(db: Database, userId: number, organizationId: number) {
  const { approve } = rightsOf(membershipOf(db, userId, organizationId)).workRequests;
  return db.workRequests
    .of(organizationId)
    .filter(
      (row) => !row.archivedAt && (approve || row.creatorId === userId) && isRequestUnread(db, userId, row),
    );
}

export const pendingRequests = (db: Database, userId: number, organizationId: number) =>
  rightsOf(membershipOf(db, userId, organizationId)).workRequests.approve
    ? db.workRequests.of(organizationId).filter((row) => !row.archivedAt && row.requestStatus === "PENDING")
    : [];
