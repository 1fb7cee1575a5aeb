import { useEffect } from "react";
import { usePendingMessagesState } from "#/data/store/pendingMessages";
import { makeConversationButton } from "#/layouts/buttons";
import { getConversation, getConversationCreate } from "#/layouts/conversations";
import { popToRootOnBottomTabTap } from "#/layouts/tabNavigation";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { ConversationList } from "#/messaging/conversations/list/ConversationList";
import { useConversationListQuery } from "#/messaging/conversations/list/useConversationListQuery";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { DynamicNavigationButtons } from "#/ui/navigation/DynamicNavigationButtons";
import { ProvideDynamicNavigationButton } from "#/ui/navigation/ProvideDynamicNavigationButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

/** The root of the Messages tab. */
export function ConversationListContainer({ componentId }: ComponentProps) {
  const { organization } = useAuthUserRole();
  const canCreate = !!useOrganizationPermissions().messaging?.create;
  const { data, ...request } = useConversationListQuery();
  const { pendingMessages } = usePendingMessagesState(organization?.id ?? 0);
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  useEffect(() => popToRootOnBottomTabTap(HOME_TAB_ID.TAB_CONVERSATIONS), []);

  const conversations = data?.me?.conversations;
  const goToCreate = () => void navigation.push(componentId, getConversationCreate());

  return (
    <ProvideDynamicNavigationButton
      componentId={componentId}
      id="GoToNewConversation"
      makeButton={makeConversationButton}
      show={canCreate}
      onPress={goToCreate}
    >
      <DynamicNavigationButtons componentId={componentId} />
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          conversations && (
            <>
              {renderSearchBar()}
              <DemoModeBannerContainer componentId={componentId} tutorial="genericTutorial" />
              <ConversationList
                conversations={conversations}
                query={query}
                pendingMessages={pendingMessages}
                onOpen={(id) => void navigation.push(componentId, getConversation(id))}
                onCreate={canCreate ? goToCreate : undefined}
              />
            </>
          )
        }
      </StandardQueryHandlerContainer>
    </ProvideDynamicNavigationButton>
  );
}
