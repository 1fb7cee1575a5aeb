import type {
  IMutationAddParticipantsToConversationArgs,
  IMutationCreateConversationFromParticipantsArgs,
  IMutationEditConversationArgs,
  IMutationGetDmConversationArgs,
  IMutationRemoveParticipantsFromConversationArgs,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import { addMessage } from "../changes/addMessage";
import { startConversation } from "../rules/conversations";
import type { ConversationRow, MessageRow, UserRow } from "../data/rows";
import { NOT_ALLOWED, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { memberIds, own, title } from "../rules/input";
import { isConversationUnread } from "../rules/reading";
import { isUserMessage, threadOf } from "./messageThreads";

const others = ({ db, userId }: Context, { participantIds }: ConversationRow): UserRow[] =>
  db.users.many(participantIds.filter((id) => id !== userId));

function ownConversation(context: Context, id: number | null | undefined): ConversationRow {
  const row = own(context, context.db.conversations, id);
  if (!row.participantIds.includes(context.userId)) refuse(NOT_ALLOWED);
  return row;
}

function displayName(context: Context, row: ConversationRow): string {
  if (row.teamId !== null) return context.db.teams.get(row.teamId)?.name ?? row.name;
  if (row.name && row.type !== "DM") return row.name;
  const people = others(context, row);
  if (row.type === "DM")
    return people.map(({ firstName, lastName }) => `${firstName} ${lastName}`.trim()).join();
  return people.map(({ firstName }) => firstName).join(", ");
}

const NO_TEXT: Partial<Record<MessageRow["type"], string>> = {
  UserImageMessage: "Sent a picture",
  UserFileMessage: "Sent a file",
};

function excerpt({ db }: Context, { id }: ConversationRow): string | null {
  const last = db.messagesOfParent
    .get(id)
    .filter((message) => isUserMessage(message) && message.deletedAt === null)
    .at(-1);
  if (!last) return null;
  const author = db.users.get(last.authorId)?.firstName;
  const text = last.text || (NO_TEXT[last.type] ?? "");
  return author ? `${author}: ${text}` : text;
}

/** Says who came and who went. */
function tell(
  { db, userId }: Context,
  { id, organizationId }: ConversationRow,
  type: "SystemUserJoinedMessage" | "SystemUserLeftMessage",
  people: readonly number[],
  createdAt: string,
): void {
  const leave = (authorId: number) =>
    authorId === userId ? "left the conversation." : "was removed from the conversation.";
  for (const authorId of people)
    addMessage(db, {
      organizationId,
      type,
      parentType: "CONVERSATION",
      parentId: id,
      authorId,
      createdAt,
      text: type === "SystemUserLeftMessage" ? leave(authorId) : "joined the conversation.",
    });
}

const mayEdit = ({ userId, membership }: Context, { type, isAllTeam, participantIds }: ConversationRow) =>
  type === "GROUP" && !isAllTeam && (participantIds.includes(userId) || membership?.role === "ADMIN");

export const conversationResolvers: Resolvers = {
  Query: fields<unknown>({
    conversation: (_, { id }: { id: number }, context) => {
      const row = context.find(context.db.conversations, id);
      return row?.participantIds.includes(context.userId) ? row : null;
    },
  }),

  User: fields<UserRow>({
    conversations: ({ id }, _, { db, userId, organizationId }) =>
      id === userId
        ? db.conversationsOfUser
            .get(userId)
            .filter((row) => row.organizationId === organizationId)
            .toSorted((a, b) =>
              (a.lastMessageAt ?? a.createdAt) < (b.lastMessageAt ?? b.createdAt) ? 1 : -1,
            )
        : [],
  }),

  Conversation: fields<ConversationRow>({
    displayName: (row, _, context) => displayName(context, row),
    excerpt: (row, _, context) => excerpt(context, row),
    lastModified: ({ lastMessageAt, createdAt }) => lastMessageAt ?? createdAt,
    thumbnailImages: (row, _, context) => {
      const team = context.db.teams.get(row.teamId);
      const { img } = team ?? row;
      if (img || team) return img ? [context.url(img)] : [];
      return others(context, row)
        .flatMap(({ img }) => (img ? context.url(img) : []))
        .slice(0, 3);
    },
    isUnreadForMe: (row, _, { db, userId }) => isConversationUnread(db, userId, row),
    canWrite: ({ participantIds }, _, { userId, rights }) =>
      rights.messaging.create && participantIds.includes(userId),
    canEditInformation: (row, _, context) => mayEdit(context, row),
    canEditUsers: (row, _, context) => mayEdit(context, row),
    team: ({ teamId }, _, { db }) => db.teams.get(teamId),
    users: ({ participantIds }, { limit }: { limit?: number | null }, { db }) =>
      db.users.many(participantIds.slice(0, limit ?? undefined)),
    usersCount: ({ participantIds }) => participantIds.length,
    commonConversations: (row, _, context) => {
      const [other] = others(context, row);
      if (row.type !== "DM" || !other) return [];
      return context.db.conversationsOfUser
        .get(other.id)
        .filter(
          ({ type, organizationId, participantIds }) =>
            type !== "DM" && organizationId === row.organizationId && participantIds.includes(context.userId),
        );
    },
    messages: (row, _, context) => threadOf(context, "CONVERSATION", row),
  }),

  Mutation: fields<unknown>({
    createConversationFromParticipants: mutation(
      ({ messaging }) => messaging.create,
      ({ input }: IMutationCreateConversationFromParticipantsArgs, context) => {
        const people = memberIds(context, "userIds")(input.userIds).filter((id) => id !== context.userId);
        if (people.length === 0) refuse("Please choose somebody.", "userIds");
        const type = people.length === 1 && !input.name ? "DM" : "GROUP";
        return { conversation: startConversation(context, type, people, input.name ?? "") };
      },
    ),
    getDMConversation: mutation(
      ({ messaging }) => messaging.create,
      ({ input }: IMutationGetDmConversationArgs, context) => {
        const [person] = memberIds(context, "userId")(input.userId ? [input.userId] : []);
        if (!person || person === context.userId) refuse("Please choose somebody else.", "userId");
        return { conversation: startConversation(context, "DM", [person], "") };
      },
    ),
    editConversation: mutation(
      ({ messaging }) => messaging.create,
      ({ input }: IMutationEditConversationArgs, context) => {
        const before = ownConversation(context, input.conversationId);
        if (!mayEdit(context, before)) refuse(NOT_ALLOWED);
        const name = input.name == null ? before.name : title(input.name);
        const img = input.img ?? before.img;
        return {
          conversation: context.db.conversations.update(before, { name, img, updatedAt: context.now() }),
        };
      },
    ),
    addParticipantsToConversation: mutation(
      ({ messaging }) => messaging.create,
      ({ input }: IMutationAddParticipantsToConversationArgs, context) => {
        const before = ownConversation(context, input.conversationId);
        if (!mayEdit(context, before)) refuse(NOT_ALLOWED);
        const at = context.now();
        const added = memberIds(
          context,
          "userIds",
        )(input.userIds).filter((id) => !before.participantIds.includes(id));
        tell(context, before, "SystemUserJoinedMessage", added, at);
        const participantIds = [...before.participantIds, ...added];
        return { conversation: context.db.conversations.update(before, { participantIds, updatedAt: at }) };
      },
    ),
    removeParticipantsFromConversation: mutation(
      ({ messaging }) => messaging.create,
      ({ input }: IMutationRemoveParticipantsFromConversationArgs, context) => {
        const before = ownConversation(context, input.conversationId);
        if (!mayEdit(context, before)) refuse(NOT_ALLOWED);
        const at = context.now();
        const removed = before.participantIds.filter((id) => input.userIds?.includes(id));
        tell(context, before, "SystemUserLeftMessage", removed, at);
        const participantIds = before.participantIds.filter((id) => !removed.includes(id));
        return { conversation: context.db.conversations.update(before, { participantIds, updatedAt: at }) };
      },
    ),
  }),
};
