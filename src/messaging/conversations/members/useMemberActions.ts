/*
 * Provides leaving a conversation and a sheet of actions for one of its members. Leaving and
 * removing send the same mutation with a single user id, and differ in what follows a success:
 * whoever leaves loses the conversation from the cached list and goes back to the root screen,
 * while removing someone else reloads the members.
 */
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { getProfileView } from "#/layouts/people";
import type { ConversationDetails } from "#/messaging/conversations/details/useConversationDetailsQuery";
import { removeFromConversationList } from "#/messaging/conversations/list/useConversationListQuery";
import { reloadMembers } from "#/messaging/conversations/members/reloadMembers";
import { RemoveParticipantsFromConversationDocument } from "#/messaging/conversations/members/RemoveParticipantsFromConversation.generated";
import { useOpenDirectMessage } from "#/messaging/shared/useOpenDirectMessage";
import { isScreenCovered, navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useActions } from "#/ui/sheets/useActions";

/** What can be done with the members of a conversation. */
export function useMemberActions(componentId: string, conversationId: number) {
  const { t } = useTranslation();
  const { user } = useAuthUserRole();
  const showActions = useActions();
  const openDirectMessage = useOpenDirectMessage(componentId);
  const [removeParticipants, { client }] = useZLMutation(RemoveParticipantsFromConversationDocument);

  // The promise is dropped, so a caller can't wait for it. Whatever depends on the removal has to
  // go into `onSuccess`.
  const remove = (userId: number, onSuccess: () => void) =>
    void runSingleMutation(
      removeParticipants({ variables: { input: { conversationId, userIds: [userId] } } }),
      { onSuccess },
    );

  return {
    leave() {
      // Leaving is removing oneself, which needs one's own id.
      if (!user) return;
      remove(user.id, () => {
        removeFromConversationList(client.cache, conversationId, user.id);
        // Whoever has opened something else meanwhile stays there.
        if (!isScreenCovered(componentId)) void navigation.popToRoot(componentId);
      });
    },

    showMemberActions({ users, canEditUsers }: ConversationDetails, memberId: number) {
      // The member is looked up in the conversation that the caller passes in. An id that isn't
      // among its users opens nothing.
      const member = users.find(({ id }) => id === memberId);
      if (!member) return;
      // A condition that fails leaves a falsy entry in the place of its action. Removing is
      // offered to those who may edit the users, but not on their own entry: for oneself there is
      // `leave`, which also tidies the list and the navigation.
      showActions(
        [
          {
            text: t("conversations::actions.viewProfile"),
            onPress: () => void navigation.push(componentId, getProfileView(memberId)),
          },
          member.canCreateDM && {
            text: t("conversations::actions.sendMessage"),
            onPress: () => openDirectMessage(memberId),
          },
          canEditUsers &&
            memberId !== user?.id && {
              text: t("conversations::actions.removeFromGroup"),
              isDestructive: true,
              onPress: () => remove(memberId, () => reloadMembers(client)),
            },
        ],
        getFullName(member),
      );
    },
  };
}
