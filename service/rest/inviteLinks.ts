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

/** Makes the person a member of the organization, in which they work from now on. */
export function join(world: World, userId: number, link: InviteLinkRow): void {
  const { db } = world;
  const at = world.clock.iso();
  if (!membershipOf(db, userId, link.organizationId))
    addMember(db, link.organizationId, userId, link.role, at);
  const user = db.users.get(userId);
  if (user) db.users.update(user, { organizationId: link.organizationId });
}

/** Nothing happens without a good link. */
export function joinByLink(world: World, userId: number, token: string): InviteLinkRow | undefined {
  const link = token ? findInviteLink(world, token) : undefined;
  if (!link) return undefined;
  join(world, userId, link);
  world.changes.commit({ at: world.clock.iso(), operation: "joinOrganization", actorId: userId });
  return link;
}

export function validateInviteLink(call: RestCall) {
  const { world, origin } = call;
  const link = findInviteLink(world, call.text("inviteLinkToken"));
  if (!link) throw new HttpError(400, "This invite link is no longer valid. Please ask for a new one.");
  const organization = world.db.organizations.get(link.organizationId);
  const creator = world.db.users.get(link.creatorId);
  return {
    success: true,
    orgName: organization?.name,
    orgLogo: organization?.img ? new URL(organization.img, origin).href : null,
    creatorName: `${creator?.firstName} ${creator?.lastName}`,
  };
}

/** What somebody without an account may see of a work order that a link shares. */
export function showSharedWorkOrder(call: RestCall) {
  const { db } = call.world;
  const link = db.inviteLinks
    .of(Number(call.text("orgId")))
    .find(({ snapshotUuid }) => snapshotUuid === call.text("uuid"));
  const workOrder = db.workOrders.get(link?.workOrderId);
  if (!link || !workOrder || !findInviteLink(call.world, link.token)) {
    throw new HttpError(404, "This invite link is no longer valid. Please ask for a new one.");
  }
  const organization = db.organizations.get(workOrder.organizationId);
  const creator = db.users.get(link.creatorId);
  const pictures = db.attachments
    .many(workOrder.attachmentIds)
    .filter(({ mimeType }) => mimeType.startsWith("image/"))
    .map(({ id, fileName, mimeType, fileId, width, height }) => ({
      __typename: "ImageAttachment",
      id,
      fileName,
      mimeType,
      width,
      height,
      originalUrl: `${call.origin}/images/${fileId}`,
      resizableUrl: `${call.origin}/images/${fileId}`,
    }));
  const { title, status, seqId, thumbnailId } = workOrder;
  return {
    id: workOrder.id,
    title,
    status,
    seqId,
    creatorName: `${creator?.firstName} ${creator?.lastName}`,
    thumbnail: pictures.find(({ id }) => id === thumbnailId) ?? null,
    attachments: pictures,
    orgImg: organization?.img ? new URL(organization.img, call.origin).href : null,
  };
}
