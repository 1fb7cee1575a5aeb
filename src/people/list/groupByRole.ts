import { IEntityPermissionValue, IOrganizationRole } from "#/data/schema.generated";

/** The sections in their order. Each name is also the key of the section's heading. */
const BUCKETS = [
  "administrator",
  "fullUsers",
  "fullUsersLimited",
  "requesters",
  "unsupported",
  "inactive",
] as const;

interface Member {
  isActive?: boolean | null;
  role?: string | null;
  permissions?: { workOrderViewAll?: { value?: string | null } | null } | null;
}

function getBucket({ isActive, role, permissions }: Member): (typeof BUCKETS)[number] {
  if (isActive === false) return "inactive";
  if (role === IOrganizationRole.Member)
    return permissions?.workOrderViewAll?.value === IEntityPermissionValue.Deny
      ? "fullUsersLimited"
      : "fullUsers";
  if (role === IOrganizationRole.Admin) return "administrator";
  return role === IOrganizationRole.Requester ? "requesters" : "unsupported";
}

/** Leaves out empty sections. */
export const groupByRole = <Person extends Member>(people: readonly Person[]) =>
  BUCKETS.map((bucket) => ({ bucket, data: people.filter((person) => getBucket(person) === bucket) })).filter(
    ({ data }) => data.length > 0,
  );
