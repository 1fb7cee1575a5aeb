/*
 * Lists, creates and archives the invite links of an organization and lets a user join through
 * one. A link row holds a random token, which linkUrl puts into the address that is handed out and
 * which joinOrgViaInviteLink later takes back to find the row. Managing links depends on the
 * inviteLinks.create right, whereas joining asks for no right and depends on the token.
 */
import { randomUUID } from "node:crypto";
import type {
  IInviteLinkQueryFilters,
  IMutationArchiveInviteLinkArgs,
  IMutationCreateInviteLinkArgs,
  IMutationJoinOrgViaInviteLinkArgs,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { newToken } from "../Sessions";
import type { InviteLinkRow, OrganizationRow } from "../data/rows";
import { everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { created, own } from "../rules/input";
import { findInviteLink, join } from "../rest/inviteLinks";

/** The app's own address with what the app must know about the invitation. */
function linkUrl(
  context: Context,
  { type, token, organizationId, creatorId, snapshotUuid }: InviteLinkRow,
): string {
  const { db, origin } = context;
  const organization = db.organizations.get(organizationId);
  const creator = db.users.get(creatorId);
  // URLSearchParams escapes the values, so a name with spaces or an ampersand can go in as it is.
  // An organization that isn't found gives an empty name.
  const parameters = new URLSearchParams({ type, token, organization_name: organization?.name ?? "" });
  // An invitation to the organization says who sent it and may show the logo. Every other type
  // carries the ids of the organization and of the work order snapshot instead.
  if (type === "ORGANIZATION_INVITE_LINK") {
    parameters.set("creator_name", `${creator?.firstName} ${creator?.lastName}`);
    if (organization?.img) parameters.set("organization_logo", context.url(organization.img));
  } else {
    parameters.set("organization_id", String(organizationId));
    parameters.set("work_order_snapshot_uuid", snapshotUuid);
  }
  return `${origin}/?${parameters}`;
}

export const inviteLinkResolvers: Resolvers = {
  Organization: fields<OrganizationRow>({
    // Without the right the list is empty rather than an error. Archived links are left out, but
    // expired ones stay, because expiresAt isn't looked at here.
    inviteLinks: ({ id }, { filters }: { filters?: IInviteLinkQueryFilters | null }, { db, rights }) =>
      rights.inviteLinks.create
        ? db.inviteLinks
            .of(id)
            .filter((link) => !link.archivedAt && (!filters?.type || filters.type === link.type))
        : [],
  }),

  InviteLink: fields<InviteLinkRow>({
    url: (link, _, context) => linkUrl(context, link),
    // The same right that archiveInviteLink asks for, so the flag and the mutation must change
    // together.
    canArchive: (_, __, { rights }) => rights.inviteLinks.create,
  }),

  Mutation: fields<unknown>({
    createInviteLink: mutation(
      ({ inviteLinks }) => inviteLinks.create,
      ({ input }: IMutationCreateInviteLinkArgs, context) => {
        const { db, organization } = context;
        const { type, expiresAt = null, role, workOrderId } = input;
        // A link that would end at this very moment is refused too. No expiry, given as null or
        // left out, skips the check and gives a link without an end.
        if (expiresAt && expiresAt <= context.now())
          refuse("This moment has passed already.", "expiresAt", expiresAt);
        // Compared with the type as it was sent: a missing type is stored as an organization link
        // below, and its workOrderId is then ignored and saved as null.
        const isForWorkOrder = type === "WORK_ORDER_INVITE_LINK";
        const { id, organizationId, creatorId } = created(context);
        // The argument is built in full before write runs, so a work order that own doesn't accept
        // leaves no link behind.
        const inviteLink = db.inviteLinks.write({
          id,
          organizationId,
          creatorId,
          type: type ?? "ORGANIZATION_INVITE_LINK",
          token: newToken(),
          snapshotUuid: randomUUID(),
          role: role ?? "MEMBER",
          expiresAt,
          archivedAt: null,
          workOrderId: isForWorkOrder ? own(context, db.workOrders, workOrderId).id : null,
        });
        return { inviteLink, organization };
      },
    ),
    archiveInviteLink: mutation(
      ({ inviteLinks }) => inviteLinks.create,
      ({ inviteLinkId, archive }: IMutationArchiveInviteLinkArgs, context) => {
        const { db, organization } = context;
        const link = own(context, db.inviteLinks, inviteLinkId);
        // Passing false for archive clears the moment and brings the link back with its old token,
        // so addresses handed out earlier carry the right token again.
        const archivedAt = archive ? context.now() : null;
        return { inviteLink: db.inviteLinks.update(link, { archivedAt }), organization };
      },
    ),
    joinOrgViaInviteLink: mutation(everybody, ({ token }: IMutationJoinOrgViaInviteLinkArgs, context) => {
      const { world, userId } = context;
      const link = findInviteLink(world, token);
      // refuse doesn't return, so link is certain to be set from here on.
      if (!link) refuse("This invite link is no longer valid. Please ask for a new one.", "token");
      join(world, userId, link);
      // The answer is about the organization just joined.
      context.organizationId = link.organizationId;
      // Read after the switch of organizationId above, so that whatever context.user works out
      // from it fits the new organization.
      return { user: context.user, showSetupAnimation: null };
    }),
  }),
};
