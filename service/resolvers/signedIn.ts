/*
 * Answers who the caller is and what may be shown about a user. Role and permissions come from the
 * user's membership in the caller's current organization, so they can differ after switching.
 * Several fields compare the user's id with the caller's, because User also describes other
 * people.
 */
import { createHash } from "node:crypto";
import { membershipOf } from "../Context";
import type { Session } from "../Sessions";
import type { MembershipRow, UserRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { permissionsOf } from "../rules/permissions";

export const signedInResolvers: Resolvers = {
  Query: fields<unknown>({ me: (_, __, { user }) => user }),

  User: fields<UserRow>({
    img: ({ img }, _, context) => (img ? context.url(img) : null),
    role: ({ id }, _, { db, organizationId }) => membershipOf(db, id, organizationId)?.role,
    permissions: ({ id }, _, { db, organizationId }) =>
      permissionsOf(db, membershipOf(db, id, organizationId)),
    intercomUserHash: ({ id }) => createHash("sha256").update(`support:${id}`).digest("hex"),
    hasPin: ({ pin }) => pin !== null,
    customizations: ({ firstDayOfWeek }) => ({ firstDayOfWeek }),
    // multiOrg turns true from the second membership on.
    properties: ({ id, locale, dateFormatLocale, visitedModules }, _, { db }) => ({
      multiOrg: db.membershipsOfUser.get(id).length > 1,
      localizationInformation: { locale, dateFormatLocale },
      hasVisitedModules: { overview: visitedModules.includes("overview") },
    }),
    /** Of the calling device: nobody sees another person's session. */
    activeSession: ({ id }, _, { session, userId }) => (id === userId ? session : null),
    organization: ({ id }, _, { db, userId, organizationId }) =>
      id === userId || membershipOf(db, id, organizationId) ? db.organizations.get(organizationId) : null,
    // Other people's memberships are cut down to the caller's current organization. If a colleague
    // belongs to 3, 7 and 9 and the caller is in 7, only 7 is returned; the colleague sees all
    // three.
    organizations: ({ id }, _, { db, userId, organizationId }) => {
      const own = db.membershipsOfUser.get(id).map((membership: MembershipRow) => membership.organizationId);
      return db.organizations.many(id === userId ? own : own.filter((each) => each === organizationId));
    },
  }),

  ActiveSession: fields<Session>({
    oneSignalDeviceEnabled: ({ pushEnabled }) => pushEnabled,
    notificationsPausedUntil: ({ pausedUntil }) => pausedUntil,
    canEnableNotifications: () => true,
  }),
};
