import { useRef } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getConversation } from "#/layouts/conversations";
import { GetDmConversationDocument } from "#/messaging/shared/GetDMConversation.generated";
import { isScreenCovered, navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** Opens the conversation with one person on the screen's stack. */
export function useOpenDirectMessage(componentId: string): (userId: number) => void {
  const { organization } = useAuthUserRole();
  const [getDMConversation] = useZLMutation(GetDmConversationDocument);
  const wanted = useRef<number>(undefined);

  return (userId) => {
    if (!organization) return;
    wanted.current = userId;
    const variables = { input: { userId, organizationId: organization.id } };
    void runSingleMutation(getDMConversation({ variables }), {
      mayBeCutOff: true,
      onSuccess({ conversation }) {
        // If the person has chosen somebody else meanwhile, or opened something else, nothing may cover that.
        if (!conversation || wanted.current !== userId || isScreenCovered(componentId)) return;
        void navigation.push(componentId, getConversation(conversation.id));
      },
    });
  };
}
