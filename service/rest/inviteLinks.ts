import { membershipOf } from "../Context";
import type { World } from "../World";
import type { InviteLinkRow } from "../data/rows";
import { HttpError } from "../http/HttpError";
import { addMember } from "../data/newRows";
import type { RestCall } from "./RestCall";

export function findInviteLink(world: World, token: string): InviteLinkRow | undefined {
  const [link] = world.db.inviteLinksByToken.get(token);
  const isGood = link && !link.archivedAt && (!link.expiresAt || link.expiresAt > world.clock.iso());
  return isGood ? link : undefined;
}

/** The id of the organization that the person has joined; null without a good link, or for somebody who was in it. */
export function joinByLink(world: World, userId: number, token: string): number | null {
  const link = token ? findInviteLink(world, token) : undefined;
  if (!link || membershipOf(world.db, userId, link.organizationId)) return null;
  const { db } = world;
  const at = world.clock.iso();
  addMember(db, link.organizationId, userId, link.role, at);
  const user = db.users.get(userId);
  if (user) db.users.update(user, { organizationId: link.organizationId });
  const workOrder = db.workOrders.get(link.workOrderId);
  if (workOrder) {
    db.workOrders.update(workOrder, { assigneeIds: [...workOrder.assigneeIds, userId], updatedAt: at });
  }
  world.changes.commit({ at, operation: "joinOrganization", actorId: userId });
  return link.organizationId;
}

export function validateInviteLink(call: RestCall) {
  if (!findInviteLink(call.world, call.text("inviteLinkToken"))) {
    throw new HttpError(400, "This invite link is no longer valid. Please ask for a new one.");
  }
  return { success: true };
}
