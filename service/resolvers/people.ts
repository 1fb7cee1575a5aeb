/*
 * Covers the people of an organization: finding and listing them, their profile fields, and
 * changes to accounts, roles and memberships. An account is a user row that can belong to several
 * organizations, while the role and the active state lie in a membership row for each of them. The
 * helpers here and member look that row up for the current organization, and mayEdit decides for
 * fields and mutations who may change whom. Invitations and verification mails are noted in
 * world.received.
 */
import type {
  ICreateUserInput,
  IMutationCreateUsersArgs,
  IMutationEditUserArgs,
  IMutationEditUserPermissionsArgs,
  IMutationEditUserPinArgs,
  IMutationEditUserRoleArgs,
  IMutationRemoveUserFromOrganizationArgs,
  IMutationResendInviteArgs,
  IMutationResendVerificationArgs,
  IMutationSetUserPropertiesArgs,
  IPaginationInput,
  IUserInput,
  IUserQueryFilters,
  IUserQuerySorters,
  IWorkOrderQueryFilters,
} from "#/data/schema.generated";
import { type Context, currentOrganization, membershipOf } from "../Context";
import { addMember, blankUser } from "../data/newRows";
import type { MembershipRow, OrganizationRow, UserRow } from "../data/rows";
import { NOT_ALLOWED, Refusal, admins, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { given, title } from "../rules/input";
import { filterWorkOrders } from "../lists/listWorkOrders";
import { page } from "../lists/page";
import { contains, nameKey, sort } from "../lists/sort";
import { permissionsOf } from "../rules/permissions";
import { isEmailAddress } from "../rules/emailAddress";
import { isPhoneNumber, prettyPhoneNumber, toInternational } from "../rules/phoneNumber";
import { findByCredential, normalize } from "../rest/signIn";
import { teamIdsOf, teamsOf } from "../rules/workOrders";
import { workOrderPage } from "./equipment";

/**
 * Sort keys for the ROLE column: ascending order puts administrators first and requesters last.
 */
const ROLE_ORDER = { ADMIN: 0, MEMBER: 1, REQUESTER: 2 };

const here = ({ db, organizationId }: Context, userId: number): MembershipRow | undefined =>
  membershipOf(db, userId, organizationId);

/**
 * Finds a person together with their membership in the current organization. An account that
 * exists elsewhere gets the same refusal as an unknown id, so the caller can't tell the two apart.
 * Once this returns, both values are present and callers needn't test them.
 */
function member(
  context: Context,
  userId: number | null | undefined,
): { user: UserRow; membership: MembershipRow } {
  const user = context.db.users.get(userId);
  const membership = user && here(context, user.id);
  if (!user || !membership) refuse("This person is not in the organization.", "userId", String(userId));
  return { user, membership };
}

interface UserListArgs {
  filters?: IUserQueryFilters | null;
  sortBy?: IUserQuerySorters | null;
  pagination?: IPaginationInput | null;
}

/**
 * Trimming matters when one of the names is empty, as it would otherwise leave a space at that
 * end.
 */
const fullName = ({ firstName, lastName }: UserRow) => `${firstName} ${lastName}`.trim();

function listUsers(context: Context, organizationId: number, { filters, sortBy, pagination }: UserListArgs) {
  const { db } = context;
  // Keyed by user id, so that filtering and sorting can ask for a role without searching the
  // memberships each time.
  const memberships = new Map(db.memberships.of(organizationId).map((row) => [row.userId, row]));
  const { userVisibility, excludedUsers, searchQuery } = filters ?? {};
  const roleOf = (id: number) => memberships.get(id)?.role ?? "REQUESTER";
  // The ids come from the map above, so everybody listed has a membership. ASSIGNEES leaves out
  // requesters and REQUESTERS keeps nobody else; any other visibility lets both kinds through.
  const users = db.users
    .many([...memberships.keys()])
    .filter(
      (user) =>
        contains(fullName(user), searchQuery) &&
        !excludedUsers?.includes(user.id) &&
        (userVisibility !== "ASSIGNEES" || roleOf(user.id) !== "REQUESTER") &&
        (userVisibility !== "REQUESTERS" || roleOf(user.id) === "REQUESTER"),
    );
  // The name comes last, so it decides between people who are equal in the requested columns, such
  // as two administrators when sorting by role. Without a request it is the only sorter.
  const sorters = [...(sortBy?.sorters ?? []), { column: "NAME", direction: "ASC" as const }];
  const sorted = sort(users, sorters, (user, column) => {
    if (column === "ROLE") return ROLE_ORDER[roleOf(user.id)];
    if (column === "LAST_VISITED_AT") return user.lastVisitedAt;
    if (column === "TEAM_COUNT") return teamIdsOf(db, user.id, organizationId).length;
    // Also the key for any column that isn't handled above.
    return nameKey(fullName(user));
  });
  return page(sorted, pagination);
}

/** Everybody may change themselves, administrators also others. */
const mayEdit = ({ userId, membership }: Context, id: number) =>
  id === userId || membership?.role === "ADMIN";

/**
 * Builds the contact columns for editUser and refuses bad values before anything is written, so
 * the whole profile stays as it was. A cleared value is stored as an empty text, which the email
 * and phoneNumber fields of User turn into null.
 */
function contactPatch(context: Context, user: UserRow, input: IUserInput): Partial<UserRow> {
  // Email addresses and phone numbers go through the same lookup. A credential that leads to the
  // user's own row counts as free, or saving an unchanged profile would be refused.
  const isFree = (credential: string) => {
    const owner = findByCredential(context.world, credential);
    return !owner || owner.id === user.id;
  };
  return {
    ...given("email", input.email, (value) => {
      const email = normalize(value ?? "");
      if (email && !isEmailAddress(email)) refuse("This is no valid email address.", "email", email);
      if (email && !isFree(email)) refuse("This email address is taken already.", "email", email);
      if (!email && !user.phoneNumber) refuse("An email address or phone number is needed.", "email");
      return email;
    }),
    ...given("phoneNumber", input.phoneNumber, (value) => {
      const phoneNumber = value ? normalize(value) : "";
      if (phoneNumber && !isPhoneNumber(phoneNumber))
        refuse("This is no valid phone number.", "phoneNumber", phoneNumber);
      if (phoneNumber && !isFree(phoneNumber))
        refuse("This phone number is taken already.", "phoneNumber", phoneNumber);
      if (!phoneNumber && !user.email) refuse("An email address or phone number is needed.", "phoneNumber");
      return phoneNumber;
    }),
  };
}

/** Adds somebody, who may have an account already, and tells them. */
function invite(context: Context, given: ICreateUserInput): UserRow {
  const { db, world, organization, rights, membership } = context;
  // Repeats the right that createUsers asks for and makes sure of an organization, whose id and
  // locale are needed below.
  if (!organization || !rights.users.invite) refuse(NOT_ALLOWED);
  const role = given.role ?? "MEMBER";
  // The right to invite isn't enough to hand out the ADMIN role; otherwise a member could give
  // somebody more power than they have.
  if (role === "ADMIN" && membership?.role !== "ADMIN")
    refuse("Only administrators can invite administrators.");
  const email = given.email ? normalize(given.email) : "";
  // Converted before the checks and the lookup, so that they work on the same text that a new row
  // stores.
  const phoneNumber = given.phoneNumber ? toInternational(given.phoneNumber, organization.locale) : "";
  if (!email && !phoneNumber) refuse("An email address or phone number is needed.");
  if (email && !isEmailAddress(email)) refuse("This is no valid email address.");
  if (phoneNumber && !isPhoneNumber(phoneNumber)) refuse("This is no valid phone number.");
  const at = context.now();
  const known = findByCredential(world, email || phoneNumber);
  if (known && here(context, known.id)) refuse("This person is in the organization already.");
  // A known account is used as it stands: the names and picture of the invitation apply to new
  // accounts only.
  const user =
    known ??
    db.users.write({
      ...blankUser(db.nextId(), organization.id, at),
      firstName: title(given.firstName, "firstName"),
      lastName: given.lastName?.trim() ?? "",
      img: given.img ?? "",
      email,
      phoneNumber,
    });
  const added = addMember(db, organization.id, user.id, role, at);
  // The isActive field of User reads this row, so somebody invited shows as inactive here even if
  // their account is in use in another organization.
  db.memberships.update(added, { isActive: false });
  world.received.note("emails", { to: email || phoneNumber, subject: "You are invited", text: "" });
  return user;
}

export const peopleResolvers: Resolvers = {
  Query: fields<unknown>({
    user: (_, { id, organizationId }: { id: number; organizationId?: number | null }, context) => {
      const { db, userId } = context;
      const inOrganization = organizationId ?? context.organizationId;
      // What somebody did before they left still leads to them.
      const isKnown =
        membershipOf(db, id, inOrganization) ||
        db.organizations.get(inOrganization)?.formerUserIds?.includes(id);
      // People can see themselves in any case. For somebody else two things must hold: that person
      // is or was in the organization, and the caller is a member of it. Without the second test,
      // anybody could read the people of other organizations by their ids.
      return id === userId || (isKnown && membershipOf(db, userId, inOrganization)) ? db.users.get(id) : null;
    },
  }),

  Organization: fields<OrganizationRow>({
    users: ({ id }, _, context) => listUsers(context, id, {}).data,
    users2: ({ id }, args: UserListArgs, context) => listUsers(context, id, args),
  }),

  User: fields<UserRow>({
    email: ({ email }) => email || null,
    phoneNumber: ({ phoneNumber }) => phoneNumber || null,
    prettyPhoneNumber: ({ phoneNumber }) => (phoneNumber ? prettyPhoneNumber(phoneNumber) : null),
    // Only the person and administrators see the rate; for others it is null and not an error.
    hourlyRate: ({ id, hourlyRate }, _, context) => (mayEdit(context, id) ? hourlyRate : null),
    teams: ({ id }, _, { db, organizationId }) => teamsOf(db, id, organizationId ?? 0),
    teamCount: ({ id }, _, { db, organizationId }) => teamIdsOf(db, id, organizationId ?? 0).length,
    canCreateDM: ({ id }, _, { userId, rights }) => id !== userId && rights.messaging.create,
    canEdit: ({ id }, _, context) => mayEdit(context, id),
    blockingEditMessage: ({ id }, _, context) =>
      mayEdit(context, id) ? null : "Only administrators can change other people's profiles.",
    isActive: ({ id }, _, context) => here(context, id)?.isActive ?? false,
    orgUser: ({ id }, _, context) => {
      const membership = here(context, id);
      return membership && { id: membership.id, canRemove: mayEdit(context, id) };
    },
    parentPermissions: ({ id }, _, context) => {
      // Takes the personal settings off the membership, so that permissionsOf answers what the
      // role alone gives. Without a membership the rest is an empty object, which the test for
      // role turns into null.
      const { workOrderViewAll: _own, messaging: _messaging, ...byRole } = here(context, id) ?? {};
      return "role" in byRole ? permissionsOf(context.db, byRole) : null;
    },
    // The assignees are spread last, so a filter from the client can't replace this person with
    // somebody else.
    workOrderCount: ({ id }, { filters }: { filters?: IWorkOrderQueryFilters | null }, context) =>
      filterWorkOrders(context, context.organizationId ?? 0, { filters: { ...filters, assignees: [id] } })
        .length,
    workOrders: ({ id }, { pagination }: { pagination?: IPaginationInput | null }, context) => {
      const organizationId = context.organizationId ?? 0;
      // The lookup is by user alone, and a user can belong to several organizations, so rows from
      // the others are dropped here.
      const rows = context.db.workOrdersOfUser.get(id).filter((row) => row.organizationId === organizationId);
      return workOrderPage(context, organizationId, rows, pagination);
    },
  }),

  Mutation: fields<unknown>({
    createUsers: mutation(
      ({ users }) => users.invite,
      ({ input }: IMutationCreateUsersArgs, context) => {
        const errors: { error: string; user: ICreateUserInput }[] = [];
        // Each person is invited independently, and an empty array from a failure adds nothing to
        // the result. If the second of three is refused, the answer has two users and one error.
        const users = (input.users ?? []).flatMap((person) => {
          try {
            return invite(context, person);
          } catch (error) {
            // Only refusals become part of the answer. Any other error is thrown on and ends the
            // mutation, so that a failure in the program doesn't look like bad input.
            if (!(error instanceof Refusal)) throw error;
            errors.push({ error: error.message, user: person });
            return [];
          }
        });
        // Doesn't depend on how many of the invitations succeeded.
        if (input.shouldCompleteOnboarding && context.user) {
          context.db.users.update(context.user, { onboardingCompleted: true });
        }
        return { users, errors };
      },
    ),
    editUser: mutation(everybody, ({ input }: IMutationEditUserArgs, context) => {
      const { db, userId } = context;
      // An absent id or the caller's own means the caller; member is asked only for somebody else,
      // who must be in the current organization.
      const user =
        input.userId && input.userId !== userId ? member(context, input.userId).user : context.user;
      if (!user || !mayEdit(context, user.id)) refuse(NOT_ALLOWED);
      const changes = input.user ?? {};
      const patch: Partial<UserRow> = {
        ...given("firstName", changes.firstName, (value) => title(value, "firstName")),
        ...given("lastName", changes.lastName, (value) => value?.trim() ?? ""),
        ...given("img", changes.img, (value) => value ?? ""),
        ...given("authType", changes.authType, (value) => value ?? "NORMAL"),
        ...given("onboardingCompleted", changes.onboardingCompleted, (value) => value ?? false),
        ...contactPatch(context, user, changes),
      };
      // A new address has to be verified afresh, while sending the same one again keeps its state.
      const verifiedEmail =
        patch.email && patch.email !== user.email ? "VERIFICATION_SENT" : user.verifiedEmail;
      return { user: db.users.update(user, { ...patch, verifiedEmail, updatedAt: context.now() }) };
    }),
    resendVerification: mutation(everybody, ({ userId }: IMutationResendVerificationArgs, context) => {
      const { user } = member(context, userId);
      // The check for administrators is called by hand, because the mutation is open to everybody
      // so that people can ask for their own mail.
      if (user.id !== context.userId && !admins(context.rights, context)) refuse(NOT_ALLOWED);
      if (!user.email) refuse("There is no email address to verify.", "email");
      // Without this return, an address that is verified already would get another mail and fall
      // back to VERIFICATION_SENT.
      if (user.verifiedEmail === "VERIFIED") return { user };
      context.world.received.note("emails", {
        to: user.email,
        subject: "Verify your email address",
        text: "",
      });
      return { user: context.db.users.update(user, { verifiedEmail: "VERIFICATION_SENT" }) };
    }),
    editUserRole: mutation(admins, ({ input }: IMutationEditUserRoleArgs, context) => {
      const { db } = context;
      const { user, membership } = member(context, input.userId);
      // Administrators apart from the person being changed. If an organization has one
      // administrator, demoting them finds 0 others and is refused; with two it finds 1 and goes
      // through.
      const others = db.memberships
        .of(membership.organizationId)
        .filter(({ role, userId }) => role === "ADMIN" && userId !== user.id);
      if (input.role !== "ADMIN" && others.length === 0)
        refuse("An organization needs an administrator.", "role");
      // The personal view setting is dropped with the change, so that it doesn't outlast the role
      // it was made for. The complete row goes to write for this reason: a patch that merely lacks
      // the key wouldn't say that it has to go.
      const { workOrderViewAll: _, ...rest } = membership;
      db.memberships.write({ ...rest, role: input.role ?? membership.role, updatedAt: context.now() });
      return { user };
    }),
    editUserPermissions: mutation(admins, ({ input }: IMutationEditUserPermissionsArgs, context) => {
      const { user, membership } = member(context, input.userId);
      // NOT_SET and an absent value both mean that the membership has no setting of its own, which
      // is stored as undefined.
      const given = input.permissions?.workOrderViewAll ?? "NOT_SET";
      const workOrderViewAll = given === "NOT_SET" ? undefined : given;
      context.db.memberships.update(membership, { workOrderViewAll, updatedAt: context.now() });
      return { user };
    }),
    editUserPin: mutation(everybody, ({ input }: IMutationEditUserPinArgs, { db, user }) => {
      const pin = input.newPin ?? "";
      // The PIN is text, so leading zeros count: 0042 passes, while 42 and 12345 are refused.
      if (!/^\d{4}$/.test(pin)) refuse("A PIN has four digits.", "newPin");
      return { user: user && db.users.update(user, { pin }) };
    }),
    resendInvite: mutation(
      ({ users }) => users.invite,
      ({ userId }: IMutationResendInviteArgs, context) => {
        const { user } = member(context, userId);
        // The same choice as in invite: the phone number serves when there is no email address.
        const to = user.email || user.phoneNumber;
        context.world.received.note("emails", { to, subject: "You are invited", text: "" });
      },
    ),
    removeUserFromOrganization: mutation(
      everybody,
      ({ input }: IMutationRemoveUserFromOrganizationArgs, context) => {
        const { db } = context;
        const { user, membership } = member(context, input.userId);
        // The mutation is open to everybody so that people can leave on their own; removing
        // somebody else takes an administrator.
        if (!mayEdit(context, user.id)) refuse(NOT_ALLOWED);
        db.memberships.remove(membership);
        // The id is added to formerUserIds, which the user query reads to let the remaining
        // members still open this person.
        const organization = db.organizations.get(membership.organizationId);
        if (organization)
          db.organizations.update(organization, {
            formerUserIds: [...(organization.formerUserIds ?? []), user.id],
          });
        // Team memberships are rows of their own and would otherwise outlive the membership in the
        // organization. Those in teams of other organizations stay.
        for (const team of db.teamsOfUser.get(user.id)) {
          if (team.organizationId === membership.organizationId) db.teamMembers.remove(team);
        }
        // Worked out after the removal, so that the lookup runs on the memberships that are left.
        return { removedUserId: user.id, newDefaultOrganizationId: currentOrganization(db, user.id, null) };
      },
    ),
    setUserProperties: mutation(everybody, ({ input }: IMutationSetUserPropertiesArgs, context) => {
      const { user } = context;
      // Stricter than mayEdit: even administrators can set these properties only for themselves.
      if (!user || input.userId !== user.id) refuse(NOT_ALLOWED);
      // Visited modules are added to the stored ones and never taken away, and the Set drops
      // repeats: with A and B stored, sending B and C gives A, B and C.
      const { dateFormat, firstDayOfWeek, locale, hasVisitedModules } = input.properties;
      return {
        user: context.db.users.update(user, {
          ...given("dateFormatLocale", dateFormat, (value) => value),
          ...given("firstDayOfWeek", firstDayOfWeek, (value) => value),
          ...given("locale", locale, (value) => value),
          ...given("visitedModules", hasVisitedModules, (value) => [
            ...new Set([...user.visitedModules, ...(value ?? [])]),
          ]),
        }),
      };
    }),
  }),
};
