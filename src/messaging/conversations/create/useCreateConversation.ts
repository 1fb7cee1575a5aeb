/*
 * Wraps the creation of a conversation in createOnce and supplies the steps it works with: finding
 * a conversation that already fits, sending the creation, changing a found conversation to match
 * the input, and giving the outcome the shape of a creation's answer. The note from useSentNote
 * belongs to the hook and is shared by the calls of the function it returns. The steps mix two
 * inputs, the one passed to them and the one of the current call, so mind which is meant.
 */
import { createOnce } from "#/data/graphql/late/createOnce";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { ICreateConversationFromParticipantsInput } from "#/data/schema.generated";
import { ConversationParticipantsQueryDocument } from "#/messaging/conversations/create/ConversationParticipantsQuery.generated";
import { CreateConversationFromParticipantsDocument } from "#/messaging/conversations/create/CreateConversationFromParticipants.generated";
import { EditConversationDocument } from "#/messaging/conversations/details/EditConversation.generated";
import { AddParticipantsToConversationDocument } from "#/messaging/conversations/members/AddParticipantsToConversation.generated";
import { RemoveParticipantsFromConversationDocument } from "#/messaging/conversations/members/RemoveParticipantsFromConversation.generated";

/**
 * Narrows userIds to a list of numbers that must be there, as the steps below read its length and
 * contents.
 */
type Input = ICreateConversationFromParticipantsInput & { userIds: number[] };

/** Gives the function that begins a conversation, once. */
export function useCreateConversation(ownId?: number) {
  const note = useSentNote();
  const [createConversation] = useZLMutation(CreateConversationFromParticipantsDocument);
  const [editConversation] = useZLMutation(EditConversationDocument);
  const [addParticipants] = useZLMutation(AddParticipantsToConversationDocument);
  const [removeParticipants] = useZLMutation(RemoveParticipantsFromConversationDocument);

  return (input: Input) =>
    createOnce(note, input, {
      // The parameter's userIds say whom to look for; input.userIds are those of the current call.
      // If just one of the two means a group, nothing counts as alike.
      async findAlike({ userIds }, errand) {
        // A group is no other state of a conversation with one person.
        if (userIds.length > 1 !== input.userIds.length > 1) return [];
        // The picked people plus the user. For userIds 4 and 9 the limit is 3, so a match has
        // exactly 3 members, with 4 and 9 among them. Comparing usersCount rules out a larger
        // group that also contains both.
        const limit = userIds.length + 1;
        const { me } = await errand.query(ConversationParticipantsQueryDocument, { limit });
        return (me?.conversations ?? []).filter(
          (group) =>
            group.usersCount === limit &&
            userIds.every((id) => group.users.some((member) => member.id === id)),
        );
      },
      send: () => createConversation({ variables: { input } }),
      // Brings a found conversation in line with the current input. A missing name leaves the
      // present one alone.
      async edit({ id: conversationId, users }, { name }) {
        // The input never names the user, who would otherwise land in removed. With own id 1,
        // members 1, 4, 9 and input 4, 12, this leaves 4 and 9; 12 is then added and 9 removed.
        const members = users.map(({ id }) => id).filter((id) => id !== ownId);
        const added = input.userIds.filter((id) => !members.includes(id));
        const removed = members.filter((id) => !input.userIds.includes(id));
        const group = { conversationId, organizationId: input.organizationId };
        // The awaits run one after the other: rename, add, remove. Steps with nothing to do leave
        // a falsy entry and send no request.
        const outcomes = [
          name &&
            (await editConversation({ variables: { input: { ...group, name } } })).data?.editConversation,
          added.length > 0 &&
            (await addParticipants({ variables: { input: { ...group, userIds: added } } })).data
              ?.addParticipantsToConversation,
          removed.length > 0 &&
            (await removeParticipants({ variables: { input: { conversationId, userIds: removed } } })).data
              ?.removeParticipantsFromConversation,
        ];
        // Reports the first outcome that came back unsuccessful, and success if there is none,
        // also when no step was needed.
        return outcomes.find((outcome) => outcome && !outcome.success) || { success: true };
      },
      // Mirrors the mutation's own answer, so the caller finds the conversation's id in the same
      // place whether it was created or found.
      toAnswer: (outcome, { id, name }) => ({
        data: { createConversationFromParticipants: { ...outcome, conversation: { id, displayName: name } } },
      }),
    });
}
