import type { MembershipRow } from "../data/rows";

const VIEW_ALL = { ADMIN: "ALLOW", MEMBER: "ALLOW", REQUESTER: "DENY" } as const;

/** What a person's permissions are and where each comes from. */
export function permissionsOf(membership: MembershipRow | undefined) {
  if (!membership) return null;
  const { role } = membership;
  const byRole = { type: "DEFAULT_ROLE", name: role };
  const byUser = { type: "USER", name: null };
  return {
    messaging: { value: membership.messaging ?? "ALLOW", origin: membership.messaging ? byUser : byRole },
    workOrderViewAll: {
      value: membership.workOrderViewAll ?? VIEW_ALL[role],
      origin: membership.workOrderViewAll ? byUser : byRole,
    },
  };
}
