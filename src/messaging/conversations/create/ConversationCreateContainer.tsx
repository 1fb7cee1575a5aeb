/*
 * Lets the user pick people or an existing conversation, and ends on the conversation's screen
 * either way. A picked conversation is opened at once, while picked people collect in state until
 * the bar button sends them through useCreateConversation. Both paths go through one submit, so
 * they share the submitting flag that also disables the button. The selection, the name and the
 * banner live here, and the picker merely shows them and reports changes.
 */
import { useEffect, useState } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useTranslation } from "#/i18n/i18n";
import { makeFormCreateButton } from "#/layouts/buttons";
import { getConversation } from "#/layouts/conversations";
import { pushOnTab } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { ConversationCreateListQueryDocument } from "#/messaging/conversations/create/ConversationCreateListQuery.generated";
import { ConversationParticipantsPicker } from "#/messaging/conversations/create/ConversationParticipantsPicker";
import { useCreateConversation } from "#/messaging/conversations/create/useCreateConversation";
import { getParticipants, type Participant } from "#/messaging/conversations/create/participantSections";
import { makeInviteSuccessMessage } from "#/people/shared/invite/makeInviteSuccessMessage";
import { useGoToInvite } from "#/people/shared/invite/useGoToInvite";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { BannerContainer } from "#/ui/feedback/BannerContainer";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

/**
 * Used both for the button set in the effect and for the listener; with two different strings the
 * press would reach nobody.
 */
const BUTTON_ID = "CreateConversation";
/**
 * Goes with the logged error, to mark where it arose.
 */
const TAG = "ConversationCreateGetDMConversation";

/** Begins a conversation with the picked people, or opens an existing one that is picked. */
export function ConversationCreateContainer({ componentId }: ComponentProps) {
  const { i18n } = useTranslation();
  const { user, organization } = useAuthUserRole();
  // Leaves the user out of the people to pick. Before the user is known no exclusion is sent, but
  // getParticipants drops the user's own row again by id.
  const { data, loading, error, refetch } = useZLQuery(ConversationCreateListQueryDocument, {
    variables: { filters: { excludedUsers: user ? [user.id] : undefined } },
  });
  const { users } = useOrganizationPermissions();
  // The own id is needed to tell the user apart from the other members of a conversation that was
  // found.
  const createConversation = useCreateConversation(user?.id);
  const { submit, submitting } = useSubmission({ locksScreen: true });
  const goToInvite = useGoToInvite(componentId);
  // Holds people and never a conversation, because pick opens a conversation before it would store
  // it.
  const [picked, setPicked] = useState<Participant[]>([]);
  const [name, setName] = useState("");
  const [banner, setBanner] = useState<BannerRecord>();

  // Closes this screen first and pushes only if that succeeded, so the conversation isn't opened
  // on its tab while the picker still stands.
  async function open(conversationId: number) {
    if (await navigation.close(componentId))
      await pushOnTab(HOME_TAB_ID.TAB_CONVERSATIONS, getConversation(conversationId));
  }

  // Gets the whole new selection, not just the row that was tapped.
  function pick(values: Participant[]) {
    const [first] = values;
    // Looking at the first value is enough: conversations are offered only while nothing is
    // picked, so one can't follow a person.
    if (first?.__typename === "Conversation") return void submit(() => open(first.id));
    setPicked(values);
    // The name field is hidden below two people. With "Night shift" typed for two and one then
    // removed, the text would otherwise stay in state unseen and be sent along.
    if (values.length < 2) setName("");
  }

  // Sends the picked people and opens the conversation that comes back. When the mutation fails
  // the screen stays open with the selection intact.
  async function create() {
    if (!organization)
      return showErrorAlert(
        logErrorAndGetMessage(i18n.t("conversations::errors.inCreatingConversation"), TAG),
      );
    // Trimming serves just to detect a blank name: three spaces give undefined, while a real name
    // is sent as it was typed. The own id isn't among userIds.
    const input = {
      organizationId: organization.id,
      userIds: picked.map(({ id }) => id),
      name: name.trim() ? name : undefined,
    };
    // An answer without a conversation must not pass as success, since its id is what open needs.
    const run = await runSingleMutation(createConversation(input), { requires: "conversation" });
    if (run.success && run.data.conversation) await open(run.data.conversation.id);
  }

  // False while nobody is picked, while the list loads and while a submission runs.
  const canCreate = picked.length > 0 && !loading && !submitting;
  // A bar button is no part of the React tree, so its enabled state has to be merged into the
  // options again when canCreate changes.
  useEffect(() => {
    navigation.mergeOptions(componentId, {
      topBar: { rightButtons: [makeFormCreateButton(BUTTON_ID, canCreate)] },
    });
  }, [componentId, canCreate]);
  useNavigationButtonPress(() => void submit(create), componentId, BUTTON_ID);

  // Loads the list anew so that it can include the people just invited. The empty catch keeps a
  // failed refetch from becoming an unhandled rejection.
  function onInviteSuccess(invited: readonly unknown[]) {
    // The query itself reports a failure.
    refetch().catch(() => {});
    // An invitation that ended with nobody invited leaves the banner as it was.
    if (invited.length > 0) setBanner(BannerContainer.makeSuccess(makeInviteSuccessMessage(i18n, invited)));
  }

  // Undefined until the answer holds users, and the picker is not drawn until then. Without the
  // permission to invite, onGoToInvite is undefined as well.
  const participants = getParticipants(data?.me, user?.id);
  return (
    <StandardQueryHandlerContainer {...{ componentId, loading, error, refetch }}>
      {() =>
        participants && (
          <ConversationParticipantsPicker
            {...{ componentId, participants, picked, banner }}
            conversationName={name}
            onChangeConversationName={setName}
            onPickUsers={pick}
            onGoToInvite={users?.invite ? () => goToInvite({ onInviteSuccess }) : undefined}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
