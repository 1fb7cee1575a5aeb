/*
 * Reads the journals of changed rows and brings the conversations into line with them. Missing
 * conversations are started first and participants written afterwards, because a new team's
 * conversation has to exist before its people can be put into it.
 */
import type { Database } from "../data/Database";
import type { ConversationRow } from "../data/rows";

/** Gives each team a conversation, and the whole organization another, and keeps their participants up to date. */
export function gatherPeople(db: Database, at: string): void {
  for (const { before, after: team } of db.teams.journal) {
    // A row without a before is new. The search keeps a new team that already has a conversation
    // from getting a second one.
    const isKnown =
      before || db.conversations.of(team.organizationId).some(({ teamId }) => teamId === team.id);
    if (!isKnown) start(db, team.organizationId, { type: "TEAM", teamId: team.id }, at);
  }
  for (const { before, after: organization } of db.organizations.journal) {
    const isKnown = before || db.conversations.of(organization.id).some(({ isAllTeam }) => isAllTeam);
    if (!isKnown) start(db, organization.id, { type: "GROUP", name: "Everybody", isAllTeam: true }, at);
  }

  // The set handles a team once, however many of its members changed.
  const teamIds = new Set(db.teamMembers.journal.map(({ after }) => after.teamId));
  for (const teamId of teamIds) {
    const conversation = db.conversations
      .of(db.teams.get(teamId)?.organizationId ?? 0)
      .find((row) => row.teamId === teamId);
    // The list is built anew from the present members, so those who left drop out without a step
    // of their own.
    const people = db.membersOfTeam.get(teamId).map(({ userId }) => userId);
    if (conversation) db.conversations.update(conversation, { participantIds: people });
  }
  const organizationIds = new Set(db.memberships.journal.map(({ after }) => after.organizationId));
  for (const organizationId of organizationIds) {
    const conversation = db.conversations.of(organizationId).find(({ isAllTeam }) => isAllTeam);
    const people = db.memberships.of(organizationId).map(({ userId }) => userId);
    if (conversation) db.conversations.update(conversation, { participantIds: people });
  }
}

/**
 * The kind is spread last and overrides the defaults. Participants start empty and are filled in
 * by the second half of gatherPeople.
 */
const start = (db: Database, organizationId: number, kind: Partial<ConversationRow>, at: string) =>
  db.conversations.write({
    id: db.nextId(),
    organizationId,
    type: "GROUP",
    name: "",
    img: "",
    teamId: null,
    isAllTeam: false,
    lastMessageAt: null,
    participantIds: [],
    createdAt: at,
    updatedAt: at,
    ...kind,
  });
