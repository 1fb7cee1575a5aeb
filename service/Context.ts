import { GraphQLError } from "graphql";
import type { Session } from "./Sessions";
import type { World } from "./World";
import type { Database } from "./data/Database";
import type { BaseRow, Table } from "./data/Table";
import type { MembershipRow, OrganizationRow, UserRow } from "./data/rows";
import { type Rights, rightsOf } from "./rules/rights";

/**
 * Who asks, in which organization. A subscription's context lives as long as its websocket, so everything about the
 * person is read anew each time.
 */
export class Context {
  readonly db: Database;
  /** Set when the answer must send the client to another organization. */
  redirectTo: number | null = null;
  /** Set when a test has ordered the mutation to be refused. */
  refusal: string | null = null;

  constructor(
    readonly world: World,
    readonly session: Session,
    public organizationId: number | null,
    /** Where the client reaches the service, for the addresses in answers. */
    readonly origin: string,
  ) {
    this.db = world.db;
  }

  get userId(): number {
    return this.session.userId;
  }

  get user(): UserRow | undefined {
    return this.db.users.get(this.userId);
  }

  get organization(): OrganizationRow | undefined {
    return this.db.organizations.get(this.organizationId);
  }

  get membership(): MembershipRow | undefined {
    return membershipOf(this.db, this.userId, this.organizationId);
  }

  get rights(): Rights {
    return rightsOf(this.membership);
  }

  now(): string {
    return this.world.clock.iso();
  }

  /** The service's own addresses are stored without their beginning. */
  url(address: string): string {
    return address.startsWith("/") ? this.origin + address : address;
  }

  /**
   * A row of the current organization. If it belongs to another of the person's organizations, the answer redirects
   * them there. All other rows don't exist for them.
   */
  find<Row extends BaseRow>(table: Table<Row>, id: number | null | undefined): Row | null {
    const row = table.get(id);
    if (!row) return null;
    if (row.organizationId === this.organizationId) return row;
    if (!membershipOf(this.db, this.userId, row.organizationId)) return null;
    this.redirectTo = row.organizationId;
    throw new GraphQLError("This belongs to another of your organizations.");
  }
}

export const membershipOf = (
  db: Database,
  userId: number,
  organizationId: number | null,
): MembershipRow | undefined =>
  db.membershipsOfUser.get(userId).find((membership) => membership.organizationId === organizationId);

/** The organization that a request names, as long as the person belongs to it; otherwise the one used last. */
export function currentOrganization(db: Database, userId: number, named: number | null): number | null {
  const memberships = db.membershipsOfUser.get(userId);
  const last = db.users.get(userId)?.organizationId;
  const current =
    memberships.find(({ organizationId }) => organizationId === named) ??
    memberships.find(({ organizationId }) => organizationId === last) ??
    memberships[0];
  return current?.organizationId ?? null;
}
