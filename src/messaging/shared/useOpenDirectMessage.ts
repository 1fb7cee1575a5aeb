import { use } from "react";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getConversation } from "#/layouts/conversations";
import { GetDmConversationDocument } from "#/messaging/shared/GetDMConversation.generated";
import { isScreenCovered, navigation } from "#/platform/navigation/navigation";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Opens the conversation with one person on the screen's stack. */
export function useOpenDirectMessage(componentId: string): (userId: number) => void {
  const { organization } = use(AuthUserContext);
  const [getDMConversation] = useZLMutation(GetDmConversationDocument);
  const { submit } = useSubmission();

  return (userId) => {
    if (!organization) return;
    const variables = { input: { userId, organizationId: organization.id } };
    void submit(() =>
      runSingleMutation(getDMConversation({ variables }), {
        onError: showErrorAlert,
        onSuccess({ conversation }) {
          // If the person has opened something else meanwhile, nothing may cover it.
          if (!conversation || isScreenCovered(componentId)) return;
          void navigation.push(componentId, getConversation(conversation.id));
        },
      }),
    );
  };
}
