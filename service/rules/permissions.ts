import type { Database } from "../data/Database";
import type { MembershipRow } from "../data/rows";
import { isOn } from "./settings";

/** Whether the role sees all work orders. The organization decides it for its members. */
function seesAll(db: Database, { role, organizationId }: MembershipRow): boolean {
  const organization = db.organizations.get(organizationId);
  return (
    role === "ADMIN" || (role === "MEMBER" && !!organization && isOn(organization, "WORK_ORDER_VISIBILITY"))
  );
}

/** What a person's permissions are and where each comes from. */
export function permissionsOf(db: Database, membership: MembershipRow | undefined) {
  if (!membership) return null;
  const { role } = membership;
  const byRole = { type: "DEFAULT_ROLE", name: role };
  const byUser = { type: "USER", name: null };
  return {
    messaging: { value: membership.messaging ?? "ALLOW", origin: membership.messaging ? byUser : byRole },
    workOrderViewAll: {
      value: membership.workOrderViewAll ?? (seesAll(db, membership) ? "ALLOW" : "DENY"),
      origin: membership.workOrderViewAll ? byUser : byRole,
    },
  };
}
