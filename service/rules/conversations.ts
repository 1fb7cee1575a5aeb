import type { Context } from "../Context";
import type { ConversationRow } from "../data/rows";
import { newRow } from "./input";

/** With one other person there is one conversation, which goes on; a group is always a new one. */
export function startConversation(
  context: Context,
  type: "DM" | "GROUP",
  people: readonly number[],
  name: string,
): ConversationRow {
  const { db, userId, organizationId } = context;
  const [person] = people;
  const known = db.conversationsOfUser
    .get(userId)
    .find(
      (row) =>
        row.type === "DM" &&
        row.organizationId === organizationId &&
        person &&
        row.participantIds.includes(person),
    );
  if (type === "DM" && known) return known;
  const { archivedAt: _, ...base } = newRow(context);
  return db.conversations.write({
    ...base,
    type,
    name,
    img: "",
    teamId: null,
    isAllTeam: false,
    lastMessageAt: null,
    participantIds: [userId, ...people],
  });
}
