import type { Context } from "../Context";
import { membershipOf } from "../Context";
import type { WorkRequestRow } from "../data/rows";

/** Requesters see their own requests, everybody else all of them. */
export function visibleRequest(
  { db, userId }: Context,
  { creatorId, organizationId }: WorkRequestRow,
): boolean {
  const role = membershipOf(db, userId, organizationId)?.role;
  return role === "REQUESTER" ? creatorId === userId : role !== undefined;
}
