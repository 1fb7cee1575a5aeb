/*
 * Answers queries about teams and changes their details, members and responsibilities. Most
 * changes are open to everybody at the gate and are then narrowed by `ownTeam`, which lets through
 * administrators of the organization or of that team; creating and archiving rest on the team
 * creation right instead. Membership lives in rows of its own, read through an index by team.
 * Responsibilities are held twice, as id lists on the team and as team ids on each location or
 * asset, so both sides must change together.
 */
import type {
  IMutationAddUsersToTeamArgs,
  IMutationArchiveTeamArgs,
  IMutationCreateTeamArgs,
  IMutationEditTeamArgs,
  IMutationEditTeamResponsibilitiesArgs,
  IMutationRemoveUsersFromTeamArgs,
  IMutationSetRoleInTeamArgs,
  IPaginationInput,
  ITeamInput,
  ITeamQuerySorters,
  ITeamsQueryFilters,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import type { Table } from "../data/Table";
import type { AssetRow, LocationRow, OrganizationRow, TeamMemberRow, TeamRow } from "../data/rows";
import { NOT_ALLOWED, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { archived, freeText, given, memberIds, newRow, own, title } from "../rules/input";
import { page } from "../lists/page";
import { contains, nameKey, sort } from "../lists/sort";
import { isThere } from "../rules/isThere";
import { isAllowed } from "../rules/rights";
import { tokenized } from "../rules/text";

/** Administrators of the organization, and of the team itself. */
const mayEdit = ({ db, userId, membership }: Context, { id }: TeamRow): boolean =>
  membership?.role === "ADMIN" ||
  db.membersOfTeam.get(id).some((member) => member.userId === userId && member.role === "ADMIN");

/**
 * Gives the team for a change or refuses. The id is resolved first, because the question of who
 * may edit depends on the members of that particular team.
 */
function ownTeam(context: Context, id: number | null | undefined): TeamRow {
  const team = own(context, context.db.teams, id);
  if (!mayEdit(context, team)) refuse(NOT_ALLOWED);
  return team;
}

/**
 * All given conditions must hold together: the name contains the search text, the wanted person is
 * a member and the unwanted one is not. A condition that was not sent lets every team through.
 */
function passes(
  { db }: Context,
  { id, name }: TeamRow,
  { searchQuery, user, not }: ITeamsQueryFilters,
): boolean {
  const has = (person: number) => db.membersOfTeam.get(id).some(({ userId }) => userId === person);
  return contains(name, searchQuery) && (!user || has(user)) && !(not?.user && has(not.user));
}

/**
 * Used for creating and editing alike. A colour sent as null falls back to the default one, and an
 * empty image becomes null, so there is one way to say that a team has no image.
 */
const teamPatch = (input: ITeamInput): Partial<TeamRow> => ({
  ...given("name", input.name, (value) => title(value)),
  ...given("description", input.description, (value) => freeText(value)),
  ...given("color", input.color, (value) => value ?? "#1887fc"),
  ...given("img", input.img, (value) => value || null),
});

/** What a team looks after is noted on both sides. */
function assign<Row extends AssetRow | LocationRow>(
  context: Context,
  table: Table<Row>,
  teamId: number,
  before: readonly number[],
  added: readonly number[] | null | undefined,
  removed: readonly number[] | null | undefined,
): number[] {
  // Additions run before removals, so an id in both lists ends up removed. With 3 and 5 before, 5
  // and 8 added and 3 removed, the set goes from 3, 5 to 3, 5, 8 and the result is 5, 8.
  const kept = new Set(before);
  for (const id of added ?? []) {
    const row = own(context, table, id);
    kept.add(id);
    // The set keeps the team from being listed twice when the location or asset already belongs to
    // it.
    table.write({ ...row, teamIds: [...new Set([...row.teamIds, teamId])] });
  }
  for (const id of removed ?? []) {
    const row = own(context, table, id);
    kept.delete(id);
    table.write({ ...row, teamIds: row.teamIds.filter((each) => each !== teamId) });
  }
  // Only the far side has been written by now; the caller has to store this list on the team, or
  // the two sides would disagree.
  return [...kept];
}

export const teamResolvers: Resolvers = {
  Query: fields<unknown>({
    team: (_, { id }: { id: number }, context) => context.find(context.db.teams, id),
  }),

  Organization: fields<OrganizationRow>({
    teams2: (
      { id },
      args: { filters?: ITeamsQueryFilters; sortBy?: ITeamQuerySorters; pagination?: IPaginationInput },
      context,
    ) => {
      const { db } = context;
      // Archived teams are left out before sorting and paging, so they take up no room on a page.
      const teams = db.teams
        .of(id)
        .filter((team) => !team.archivedAt && passes(context, team, args.filters ?? {}));
      // An empty list of sorters counts like none at all, and names in ascending order are the
      // fallback. Any column other than the member count sorts by name as well.
      const sorters = args.sortBy?.sorters ?? [];
      const sorted = sort(
        teams,
        sorters.length > 0 ? sorters : [{ column: "NAME", direction: "ASC" }],
        (team, column) =>
          column === "TEAM_USERS_COUNT" ? db.membersOfTeam.count(team.id) : nameKey(team.name),
      );
      return page(sorted, args.pagination);
    },
    teamsCount: ({ id }, _, { db }) => db.teams.of(id).filter(isThere).length,
  }),

  Team: fields<TeamRow>({
    // A null image stays null, and only a real one is turned into a URL.
    img: ({ img }, _, context) => img && context.url(img),
    description: ({ description }, _, context) => tokenized(description, context),
    canSeeDetails: (_, __, { rights }) => isAllowed(rights.teams.list, true),
    canEdit: (team, _, context) => isThere(team) && mayEdit(context, team),
    canArchive: (_, __, { membership }) => membership?.role === "ADMIN",
    teamUsersCount: ({ id }, _, { db }) => db.membersOfTeam.count(id),
    // A limit of null becomes undefined, which makes `slice` run to the end; passing null on would
    // give an empty list, just as a limit of 0 does.
    teamUsers: ({ id }, { limit }: { limit?: number | null }, { db }) =>
      db.membersOfTeam.get(id).slice(0, limit ?? undefined),
    organization: ({ organizationId }, _, { db }) => db.organizations.get(organizationId),
    locations: ({ locationIds }, _, { db }) => db.locations.many(locationIds).filter(isThere),
    assets: ({ assetIds }, _, { db }) => db.assets.many(assetIds).filter(isThere),
  }),

  TeamUser: fields<TeamMemberRow>({ user: ({ userId }, _, { db }) => db.users.get(userId) }),

  Mutation: fields<unknown>({
    createTeam: mutation(
      ({ teams }) => teams.create,
      ({ input }: IMutationCreateTeamArgs, context) => {
        const { db, userId } = context;
        // The patch is spread last, so what was sent wins over the defaults below. The name is
        // also set on its own, so that `title` sees it even when the input has none.
        const base = newRow(context);
        const team = db.teams.write({
          ...base,
          name: title(input.team?.name),
          description: "",
          color: "#1887fc",
          img: null,
          locationIds: [],
          assetIds: [],
          ...teamPatch(input.team ?? {}),
        });
        const { id: teamId, organizationId } = team;
        // Makes the creator an administrator of the new team, the role that `mayEdit` looks for.
        // Without this row, somebody who is not an administrator of the organization could not
        // edit the team they just made.
        db.teamMembers.write({ id: db.nextId(), organizationId, teamId, userId, role: "ADMIN" });
        return { team };
      },
    ),
    editTeam: mutation(everybody, ({ input }: IMutationEditTeamArgs, context) => {
      const before = ownTeam(context, input.teamId);
      return {
        team: context.db.teams.update(before, { ...teamPatch(input.team), updatedAt: context.now() }),
      };
    }),
    archiveTeam: mutation(
      ({ teams }) => teams.create,
      ({ teamId, archive }: IMutationArchiveTeamArgs, context) => {
        const { teams } = context.db;
        return { team: teams.update(own(context, teams, teamId), archived(context, archive)) };
      },
    ),
    addUsersToTeam: mutation(everybody, ({ input }: IMutationAddUsersToTeamArgs, context) => {
      const { db } = context;
      const team = ownTeam(context, input.teamId);
      // Noted so that people already in the team can be skipped; writing them again would add a
      // second row for the same person, with the plain member role.
      const known = db.membersOfTeam.get(team.id).map(({ userId }) => userId);
      for (const userId of memberIds(context, "userIds")(input.userIds)) {
        if (known.includes(userId)) continue;
        const { organizationId, id: teamId } = team;
        db.teamMembers.write({ id: db.nextId(), organizationId, teamId, userId, role: "MEMBER" });
      }
      return { team };
    }),
    removeUsersFromTeam: mutation(everybody, ({ input }: IMutationRemoveUsersFromTeamArgs, context) => {
      const { db } = context;
      const team = ownTeam(context, input.teamId);
      for (const member of db.membersOfTeam.get(team.id)) {
        // Ids of people who are not in the team match no row and are passed over without an error.
        if (input.userIds.includes(member.userId)) db.teamMembers.remove(member);
      }
      return { team };
    }),
    setRoleInTeam: mutation(everybody, ({ input }: IMutationSetRoleInTeamArgs, context) => {
      const { db } = context;
      const team = ownTeam(context, input.teamId);
      // Searches within this team only, so the role that the person has in another team stays as
      // it is.
      const member = db.membersOfTeam.get(team.id).find(({ userId }) => userId === input.userId);
      if (!member) refuse("This person is not in the team.", "userId", String(input.userId));
      db.teamMembers.update(member, { role: input.role });
      return { team };
    }),
    editTeamResponsibilities: mutation(
      everybody,
      ({ input }: IMutationEditTeamResponsibilitiesArgs, context) => {
        const { db } = context;
        const before = ownTeam(context, input.teamId);
        const { id } = before;
        // The arguments are evaluated before the update runs, so the rows of locations and then
        // assets are written first and the team gets the resulting lists last. Both calls start
        // from the lists as they were before the change.
        const team = db.teams.update(before, {
          locationIds: assign(
            context,
            db.locations,
            id,
            before.locationIds,
            input.addLocationIds,
            input.removeLocationIds,
          ),
          assetIds: assign(context, db.assets, id, before.assetIds, input.addAssetIds, input.removeAssetIds),
          updatedAt: context.now(),
        });
        return { team };
      },
    ),
  }),
};
