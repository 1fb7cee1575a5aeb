/*
 * Writes the sample teams with their members and returns the teams by name, which is how later
 * steps look them up.
 */
import type { TeamRow } from "../data/rows";
import type { Seeder } from "./Seeder";

/**
 * The numbers at the end are positions handed to seeder.person. The first one becomes the team's
 * admin, so reordering them changes roles. A person may be in several teams, like 1 and 3.
 */
const teams = [
  ["Mechanical", "#1887fc", "Keeps the production lines moving.", [1, 3, 4, 7]],
  ["Electrical", "#ffaa2b", "Power, lighting and controls.", [4, 5, 9]],
  ["Housekeeping & Rooms", "#01c88c", "Everything that a guest sees.", [8, 10, 13]],
  ["Safety", "#ff3835", "Inspections and drills. Write to safety@tidewater.example.", [0, 1, 6]],
  ["Night Shift", "#855ef4", "", [3, 9]],
] as const;

export function seedTeams(seeder: Seeder): Map<string, TeamRow> {
  const { db, organizationId } = seeder;
  return new Map(
    teams.map(([name, color, description, members]) => {
      // The id is needed twice, for the team and for its members' teamId.
      const { id, createdAt, updatedAt } = seeder.base(0, 300);
      const team = db.teams.write({
        id,
        organizationId,
        name,
        color,
        description,
        img: null,
        locationIds: [],
        assetIds: [],
        createdAt,
        updatedAt,
        archivedAt: null,
      });
      for (const [index, person] of members.entries()) {
        db.teamMembers.write({
          id: seeder.id(),
          organizationId,
          teamId: id,
          userId: seeder.person(person),
          role: index === 0 ? "ADMIN" : "MEMBER",
        });
      }
      return [name, team];
    }),
  );
}
